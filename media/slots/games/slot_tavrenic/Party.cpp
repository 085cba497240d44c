// Both drummers throw up their sticks for what is won.
#include "media/parts/Cheering.h"
#include "media/slots/games/slot_tavrenic/Symbols.h"

namespace art::slot_tavrenic {

static void beats(Figure& figure, bool sister, double x) {
    zoomed(figure, {52, 10}, {x, 6}, 1.16, [&](Figure& it) { drummer(it, sister, 1); });
}

void sisterCheers(Figure& figure) { beats(figure, true, 84); }
void brotherCheers(Figure& figure) { beats(figure, false, 216); }

}  // namespace art::slot_tavrenic
