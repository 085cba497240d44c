// The materials of the letters on reels. Several games use the same material with different metals, colours or
// ornaments.
#pragma once

#include "media/parts/Ranks.h"

namespace art::letters {

// Materials for letters that are cut out in the game's typeface:
RankLook enamelled(const Tones& metal);              // enamel in a metal rim
RankLook carved(Colour wood);                        // a carved board with a painted front
RankLook hewn(Colour stone, double block);           // built of stones about `block` long
RankLook jade(const Tones& metal);                   // polished jade with clouds
RankLook lacquered(Colour ground);                   // colour on dark lacquer
RankLook porcelain(Colour brush, const Tones& rim);  // white porcelain with colours and blossoms
RankLook pearl(const Tones& rim);
RankLook leaded(const Tones& lead);                  // stained glass
RankLook mosaic(Colour grout);
RankLook blown();                                    // glass with bubbles
RankLook icy();
RankLook embers(Colour crust);                       // glows at the edges and in cracks
RankLook knitted();
RankLook woven(Colour yarn);                         // like a carpet
RankLook quilted(Colour thread);
RankLook folded();                                   // folded paper
RankLook striped();                                  // like striped sweets
RankLook sugared();                                  // fruit jelly
RankLook baked(Colour dough);                        // dough with icing
RankLook waxen();
RankLook lantern(Colour ribs);                       // paper, lit from inside

// Materials for letters that are made of sticks:
RankLook bamboo();
RankLook bones();
RankLook pipes(const Tones& metal);
RankLook strips(const Tones& metal);  // riveted metal strips
RankLook rope();
RankLook neon();
RankLook bulbs(const Tones& metal);   // light bulbs
RankLook stitched(Colour leather, Colour thread);

// Adds a cover to letters of any material: snow, icing, honey, foam or moss. It lies `depth` thick on the upper edges,
// with drops that hang down.
RankLook covered(RankLook letter, const Matter& matter, const Hue& cover, double depth, double drops = 0);

}  // namespace art::letters
