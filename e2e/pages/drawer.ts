import { expect, type Page } from '@playwright/test';

const sideMargin = 16;

/** The account menu, which slides in over a home. */
export const drawer = (page: Page) => {
  const panel = page.getByRole('dialog').filter({ has: page.getByRole('heading', { name: 'Account' }) });
  const button = (name: string) => panel.getByRole('button', { name, exact: true });
  const choose = async (section: string, entry: string) => {
    await button(section).click();
    // A click while the section is still unfolding would scroll it and land on another entry.
    const isUnfolded = ({ parentElement: list }: Element) => list!.clientHeight >= list!.scrollHeight - 1;
    await expect.poll(() => button(entry).evaluate(isUnfolded)).toBe(true);
    await button(entry).click();
  };
  return {
    button,
    choose,
    /** The collapsed sections' headings. */
    headings: panel
      .getByRole('button')
      .filter({ has: page.getByRole('img') })
      .filter({ hasText: /./ }),
    open: async () => {
      await page.getByRole('button', { name: 'Menu' }).filter({ visible: true }).click();
      // On a busy machine the sliding panel can look still for a moment, and then move away from under a click.
      const leftEdge = () => button('Settings').evaluate(heading => heading.getBoundingClientRect().left);
      await expect.poll(leftEdge).toBeGreaterThanOrEqual(sideMargin);
    },
    pressLogOut: () => choose('Settings', 'Log Out'),
  };
};

export async function openFromDrawer(page: Page, section: string, entry: string) {
  const menu = drawer(page);
  await menu.open();
  await menu.choose(section, entry);
}

/** Switches a seller to the buyer view. */
export async function exploreAsBuyer(page: Page) {
  const menu = drawer(page);
  await menu.open();
  await menu.button('Explore as Buyer').click();
}
