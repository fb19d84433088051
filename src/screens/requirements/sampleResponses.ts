export const sampleRequirement = { quantity: '50 Units', city: 'New Delhi', price: '40,000 - 60,000' };

const seller = { company: 'Comfort Seating', rating: '4.2', contact: 'Anil Sharma', locality: 'Kirti Nagar' };
const messages = ['We have mesh and leather chairs in stock and can deliver this week.', 'Please share your budget.'];
const ages = ['5 min', '20 min', '45 min', '2 hrs', '6 hrs', '18 hrs', '1 month', '2 months', '3 months'];
const badges = ['2 New', '1 New'];

export const sampleResponses = ages.map((age, index) => ({
  ...seller,
  age: `${age} ago`,
  message: messages[index % 2],
  badge: badges.at(index),
}));
