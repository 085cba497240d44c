// The lord of the castle swings his sword.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_balvessor/Symbols.h"

namespace art::slot_balvessor {

void victoriousLord(Figure& figure) { armouredLord(figure, {112, 146}, 28); }

}  // namespace art::slot_balvessor
