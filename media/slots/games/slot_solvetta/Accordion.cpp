/*
 * Draws an accordion whose bellows and two ends turn about one shared pivot. The bellows come
 * first; the ends follow with the same `open` angle, so that they stay against the outermost folds
 * while the phase opens and closes them. Keys and buttons turn with their end, and the outline
 * comes last to go round everything.
 */
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/parts/Scales.h"
#include "media/slots/games/slot_solvetta/Symbols.h"

namespace art::slot_solvetta {

// An accordion that opens like a fan, around a point far below the accordion.
void accordion(Figure& figure, double phase) {
    const Point pivot{75, 240};
    const double open = .17 - .07 * pulse(phase, 2);
    const auto at = [&](double angle, double y) { return pivot + dial(angle, pivot.y - y); };
    for (int i = 0; i < 12; i++) {
        // Folds alternate between 0 and 5 units at their edges. Fold 0 ends at 21 + 5 and fold 1
        // begins at 21 + 5, so that neighbours meet in a zigzag without gaps.
        const double a = lerp(-open, open, i / 12.), b = lerp(-open, open, (i + 1) / 12.), in = i % 2 * 5., out = 5 - in;
        figure.mark(painted(facet({at(a, 21 + in), at(b, 21 + out), at(b, 117 - out), at(a, 117 - in)}), i % 2 ? 0xfff0d8 : 0x3a1424,
                            painted(facet({at(a, 58), at(b, 58), at(b, 80), at(a, 80)}), i % 2 ? 0xf03c3c : 0x7a0c20)));
        if (i % 2 == 0) figure.add(matter::cast(metal::gold), together({wire({at(a, 22), at(a, 31)}, 2.6), wire({at(a, 107), at(a, 116)}, 2.6)}));
    }
    const auto end = [&](double side, const Shape& shape) { return turned(shape, pivot, side * open); };
    const Drawing nacre = spots(220, {0, 0}, {150, 134}, 1, 3, {0xff9a90, .25});
    figure.add(matter::lacquer(5), end(-1, plate(42, 13, 34, 104, 7)), down(15, 125, {0xff4a48, 0xc0102c, 0x7a0620}), nacre);
    figure.add(matter::lacquer(5), end(1, plate(74, 15, 30, 102, 7)), down(15, 125, {0xff4a48, 0xc0102c, 0x7a0620}), nacre);
    for (int key = 0; key < 10; key++) figure.add(matter::paper, end(-1, plate(43, 20 + key * 9, 21, 8.4, 1.5)), white);
    // Leaving out 0, 3 and 7 groups the dark keys in twos and threes, as on a piano.
    for (int key : {1, 2, 4, 5, 6, 8, 9}) figure.add(matter::lacquered, end(-1, plate(52, 17.4 + key * 9, 13, 4.6, 1)), 0x1c1420);
    figure.add(matter::cast(metal::gold), end(-1, plate(67, 20, 3.4, 90, 1.5)));
    for (int row = 0; row < 7; row++)
        for (int column = 0; column < 2; column++) {
            const Point button{84. + column * 10, 28. + row * 11.5 + column * 5};
            // A pearl is round, so it is enough to turn its centre by the angle that `end(1, ...)`
            // uses.
            pearl(figure, polar(pivot, angleOf(pivot, button) + open, distance(pivot, button)), 3.4);
        }
    figure.outline({0x28040c, .95});
}

}  // namespace art::slot_solvetta
