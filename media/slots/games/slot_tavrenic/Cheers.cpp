// The figures that cheer beside the amount won: two drummers, sister and brother.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

static void beatingDrummer(Figure& figure, bool sister, double x, double raised) {
    zoomed(figure, {52, 314}, {x, 304}, 1.07, [&](Figure& it) { drummer(it, sister, raised); });
}

void sisterCheers(Figure& figure) { beatingDrummer(figure, true, 66, 1); }
void brotherCheers(Figure& figure) { beatingDrummer(figure, false, 234, 0); }

}  // namespace art::slot_tavrenic
