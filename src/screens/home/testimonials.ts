import { imageHost } from '@/constants/images';

export interface CarouselTestimonial {
  _id: number;
  userImageUrl: string;
  userName: string;
  profileCompanyName: string;
  /** Number of stars. */
  rating: number;
  location: string;
  desc: string;
}

const stories = [
  {
    name: 'Rajesh Mehta',
    profileCompanyName: 'Mehta Pumps Private Limited',
    location: 'Gujarat, India',
    desc: 'We have worked with Orvanta for six years. What began with two inquiries a week is now our busiest counter: buyers from nine states find our pumps here, and most of them order again within the year.',
  },
  {
    name: 'Imran Sheikh',
    profileCompanyName: 'Sheikh Leather Exports',
    location: 'Uttar Pradesh, India',
    desc: 'Orvanta has been with us for four years. Before, we waited for trade fairs to meet buyers from abroad. Now they write to us first, and half of our export orders start with an inquiry on the phone.',
  },
  {
    name: 'Suresh Reddy',
    profileCompanyName: 'Reddy Agro Foods Private Limited',
    location: 'Telangana, India',
    desc: 'In eight years with Orvanta our family mill has become a supplier to hotels and shops in three countries. The buy leads are genuine, and the team helps whenever we add something new to our catalogue.',
  },
  {
    name: 'Arjun Nair',
    profileCompanyName: 'Nair Packaging Industries',
    location: 'Kerala, India',
    desc: 'We joined Orvanta three years ago with a single machine. Steady inquiries gave us the courage to buy two more, and today we print cartons for customers whom we would never have reached on our own.',
  },
];

export const testimonials = stories.map(({ name, ...story }, index): CarouselTestimonial => ({
  ...story,
  _id: index + 1,
  userImageUrl: `${imageHost}/resources/img/people/${encodeURIComponent(name)}.svg?tr=q-20`,
  userName: `Mr. ${name}`,
  rating: 5,
}));
