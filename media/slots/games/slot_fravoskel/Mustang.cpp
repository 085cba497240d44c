/*
 * Draws a spotted horse: pinto sends the patches through the same placement as the horse, so they
 * stay on its coat, and mustang rocks it with the phase and adds the outline that pinto leaves to
 * its caller.
 */
#include "media/parts/Motion.h"
#include "media/slots/games/slot_fravoskel/Symbols.h"

namespace art::slot_fravoskel {

void pinto(Figure& figure, const Placement& placed, double gape, double wind) {
    rearingHorse(figure, {.coat = {0xffd8a0, 0xd87830, 0x7a3410}, .mane = {0xffe8b0, 0xe8a848, 0x6a3010}, .gape = gape, .wind = wind}, placed,
                 painted(placed(together({blob("44,60 56,50 64,60 74,62 72,78 60,76 54,88 42,80 46,70"), blob("12,88 24,82 34,88 30,100 36,110 16,108"),
                                          blob("82,40 92,50 104,44 104,70 92,66 84,72 86,56")})), 0xfff6e8));
}

void mustang(Figure& figure, double phase) {
    pinto(figure, {{9, 1}, .94, .05 * swing(phase, 2)}, .6 + .4 * pulse(phase, 2), swing(phase, 2));
    figure.outline({0x200c08, .95});
}

}  // namespace art::slot_fravoskel
