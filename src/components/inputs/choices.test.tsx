import { beforeEach, describe, expect, jest, test } from '@jest/globals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { pass, press } from '../../../test/render';
import { CustomText } from '../base/CustomText';
import { Accordian } from '../lists/Accordian';
import { MonthCalendar } from './MonthCalendar';
import SelectList, { NoSearchDropdown } from './SelectList';
import { Toggle } from './Toggle';

beforeEach(() => void jest.useFakeTimers());

describe('SelectList', () => {
  const open = () => fireEvent.press(screen.getByRole('combobox'));

  test('filters options by text and reports the selected key', () => {
    const setSelected = jest.fn();
    render(
      <SelectList data={[{ key: 0, value: 'Bags' }, { key: 7, value: 'Boxes' }, 'Tons']} setSelected={setSelected} />,
    );
    open();
    fireEvent.changeText(screen.getByPlaceholderText('Search'), 'b');
    expect(screen.getAllByRole('option')).toHaveLength(2);
    fireEvent.press(screen.getByText('Bags'));
    pass(300);
    expect(setSelected).toHaveBeenLastCalledWith(0);
    expect(screen.queryByRole('option')).toBeNull();
    expect(screen.getByText('Bags')).toBeTruthy();

    open();
    fireEvent.press(screen.getByText('Tons'));
    expect(setSelected).toHaveBeenLastCalledWith('Tons');
  });

  test('shows a message when there are no options', () => {
    const setSelected = jest.fn();
    render(<NoSearchDropdown data={[]} setSelected={setSelected} />);
    open();
    fireEvent.press(screen.getByText(/No data found/));
    pass(300);
    expect(screen.queryByRole('option')).toBeNull();
    expect(setSelected).not.toHaveBeenCalled();
  });
});

test('one section of an accordion is open at a time', () => {
  const onDelete = jest.fn();
  const Group = () => {
    const [open, setOpen] = useState('');
    return ['One', 'Two'].map(title => (
      <Accordian
        key={title}
        title={title}
        selectedAcordianOption={open}
        setSelectedAcordianOption={setOpen}
        onDeletePress={title === 'Two' ? onDelete : undefined}
      >
        <CustomText>inside {title}</CustomText>
      </Accordian>
    ));
  };
  render(<Group />);
  const openAfter = (button: string) => {
    fireEvent.press(screen.getByRole('button', { name: button }));
    return screen.queryAllByText(/inside/).map(text => text.props.children.join(''));
  };
  expect(openAfter('One')).toEqual(['inside One']);
  expect(openAfter('Two')).toEqual(['inside Two']);
  expect(openAfter('Delete')).toEqual(['inside Two']);
  expect(onDelete).toHaveBeenCalledTimes(1);
  expect(openAfter('Two')).toEqual([]);
});

test("a toggle flips its parent's state", () => {
  const Host = () => {
    const [isOn, setIsOn] = useState(false);
    return <Toggle title="Exporter" isEnabled={isOn} setIsEnabled={setIsOn} />;
  };
  render(<Host />);
  const control = screen.getByRole('switch', { name: 'Exporter' });
  fireEvent.press(control);
  expect(control).toBeChecked();
  fireEvent.press(control);
  expect(control).not.toBeChecked();
});

test('the calendar only accepts dates within its bounds, across months', () => {
  const onDay = jest.fn();
  render(<MonthCalendar value="2024-02-29" min="2024-02-10" max="2024-03-01" onDay={onDay} />);
  expect(screen.getByRole('button', { name: '29 February 2024' })).toBeSelected();
  press('9 February 2024');
  press('10 February 2024');
  press('Next month');
  press('1 March 2024');
  press('2 March 2024');
  expect(onDay.mock.calls).toEqual([['2024-02-10'], ['2024-03-01']]);
});
