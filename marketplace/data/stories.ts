/*
 * Turns a text table of people into the success stories of the home page. Picture and web address
 * are derived from the names, while the messages are dealt out in turn.
 */
import type { TestimonialRecord } from '../../src/services/home';
import { picture } from './urls';

const people = `
Sunita Agarwal|Agarwal Ceramics|Morbi
Joseph D'Souza|D'Souza Marine Supplies|Goa
Ravi Hebbar|Hebbar Packaging|Bengaluru
Meenal Joshi|Joshi Herbal Care|Nashik
Balwinder Gill|Gill Tractor Parts|Ludhiana
Shreya Banerjee|Banerjee Jute Crafts|Kolkata
Anil Kumar|AK Safety Wear|Kanpur
Nasreen Begum|Begum Embroidery|Lucknow
Prakash Hegde|Hegde Coffee Estates|Chikkamagaluru
Deepa Krishnan|Krishnan Print Works|Coimbatore
Manoj Yadav|Yadav Steel Furniture|Patna
Ritu Bhatia|Bhatia Knitwear|Amritsar
Suresh Pillai|Pillai Coir Products|Alappuzha
Komal Shah|Komal Fabrics & Sarees|Surat
Vikram Rathore|Rathore Home & Hotel|Jodhpur
Anjali Desai|Desai Pumps|Rajkot
Mohammed Irfan|Irfan Leather Goods|Agra
Kiran Bendre|Bendre Masale|Pune
Tashi Dorje|Dorje Organic Teas|Darjeeling
Gopal Iyer|Iyer Switchgear|Chennai
Rekha Chauhan|Chauhan Block Prints|Jaipur
Sandeep Grover|Grover Bathroom Fittings|Delhi
Padma Rao|Rao Spices|Guntur`;

/**
 * Taken by position and repeated after the fifth, so the sixth person has the first message again.
 * The texts therefore have to suit any trade.
 */
const messages = [
  'The first inquiry came on the second day. Today a third of our orders start here.',
  'We used to travel for every new customer. Now they find us and we send samples.',
  'Buyers see our certificates before they write, so we talk about delivery and not about trust.',
  'Three hotels buy from us every month. All of them came through buy trade leads.',
  'My son set up the catalogue in one evening. The phone has not been quiet since.',
];

export const stories = people
  .trim()
  .split('\n')
  .map((row, index): TestimonialRecord => {
    // The columns have no spaces around the separator, unlike those in data/sellers.ts. For the
    // web address everything but the letters a to z is dropped from the company name: "Steel &
    // Pipes" would become "steelpipes".
    const [username, co_name, address] = row.split('|');
    return {
      username,
      co_name,
      address,
      image_path: picture('people', username),
      message: messages[index % messages.length],
      catalog_homepage_url: `https://${co_name.toLowerCase().replace(/[^a-z]/g, '')}.example`,
    };
  });
