// The ornaments that each brand has in the corners of its frames.
#pragma once

#include "media/lobby/BrandLook.h"

namespace art {

// The brand's ornament by itself, around 0,0.
Drawing ornamentOf(const BrandLook& brand);

Ornament jewelledStar();
Ornament flameLeaves();
Ornament rosette();
Ornament huntingHorn();
Ornament serpents();
Ornament bat();
Ornament chevrons();
Ornament zigzag();
Ornament featherFan();
Ornament bulrushes();
Ornament snowflake();
Ornament tassel();
Ornament bulbRow();
Ornament hibiscusBloom();
Ornament pearlString();
Ornament thistleBud();
Ornament decoFan();
Ornament tasselledLantern();
Ornament bambooJoints();
Ornament crystalCluster();
Ornament satinKnot();

Ornament bevelledLozenges();
Ornament citrusRosette();
Ornament knottedWaves();
Ornament lotusCapital();
Ornament peacockEye();

Ornament lionHead();
Ornament cloudBand();
Ornament heraldicWings();
Ornament glowingTubes();

}  // namespace art
