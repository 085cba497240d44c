/*
 * Strings beads along a spiral: each lies .62 radians further round than the one before, 1 / .86
 * times as far from the navel, and as much thicker.
 */
#include "media/parts/SpiralShell.h"

namespace art {

Mass& spiralShell(Sculpture& sculpture, const SpiralShell& shell) {
    std::vector<Mass::Bead> winding;
    for (int i = 0; i <= shell.pieces; i++) {
        const int left = shell.pieces - i;
        // Counting back from the mouth puts the last bead exactly at `end` and `radius`, whatever
        // `pieces` is. With 13 pieces the first lies at about .14 of the radius.
        const double angle = shell.end - left * .62, far = shell.radius * std::pow(.86, left);
        winding.push_back({shell.navel + Vec{-std::cos(angle) * far, -std::sin(angle) * far, i * .4}, far * .68});
    }
    return sculpture.mass({.gloss = .7, .focus = 30, .fuzz = .2, .flesh = .2}, 1.5).chain(winding, shell.colour);
}

}  // namespace art
