// Both drum for what is won, one after the other.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

static void beats(Figure& figure, bool sister, double x, double raised) {
    zoomed(figure, {52, 314}, {x, 290}, .95, [&](Figure& it) { drummer(it, sister, raised); });
}

void sisterCheers(Figure& figure) { beats(figure, true, 62, 1); }
void brotherCheers(Figure& figure) { beats(figure, false, 238, 0); }

}  // namespace art::slot_tavrenic
