// What the letters of the reels are made of. Each material serves several games, in other metals, colours or ornaments.
#pragma once

#include "media/parts/Ranks.h"

namespace art::letters {

// Letters that are cut out in the game's type.
RankLook enamelled(const Tones& metal);              // colour sunk into a rim of metal
RankLook carved(Colour wood);                        // out of a board, its front painted
RankLook hewn(Colour stone, double block);           // out of stones about `block` long
RankLook jade(const Tones& metal);                   // polished, with clouds in it
RankLook lacquered(Colour ground);                   // colour on dark lacquer
RankLook porcelain(Colour brush, const Tones& rim);  // white, washed with colour, and blossoms by the brush
RankLook pearl(const Tones& rim);
RankLook leaded(const Tones& lead);                  // stained glass
RankLook mosaic(Colour grout);
RankLook blown();                                    // glass with bubbles
RankLook icy();
RankLook embers(Colour crust);                       // glowing at its edges and in its cracks
RankLook knitted();
RankLook woven(Colour yarn);                         // as carpets are
RankLook quilted(Colour thread);
RankLook folded();                                   // of paper
RankLook striped();                                  // like sweets at a fair
RankLook sugared();                                  // fruit jelly
RankLook baked(Colour dough);                        // with icing in it
RankLook waxen();
RankLook lantern(Colour ribs);                       // paper, lit from within

// Letters that are written with sticks.
RankLook bamboo();
RankLook bones();
RankLook pipes(const Tones& metal);
RankLook strips(const Tones& metal);  // riveted
RankLook rope();
RankLook neon();
RankLook bulbs(const Tones& metal);   // a sign of lamps
RankLook stitched(Colour leather, Colour thread);

// Covers the upper edges of letters `depth` thick, with drops that hang down: snow, icing, honey, foam, moss.
RankLook covered(RankLook letter, const Matter& matter, const Hue& cover, double depth, double drops = 0);

}  // namespace art::letters
