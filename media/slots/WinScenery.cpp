/*
 * Builds drawings for a win's celebration: a tumbling thing, a wheel of light and a heap. Each
 * function returns a closure that keeps its own copy of the callback and works anew at each call.
 */
#include "media/slots/WinScenery.h"

#include "media/paint/Noise.h"
#include "media/parts/Motion.h"

namespace art {

std::function<void(Figure&, double phase)> tumbling(Drawing thing) {
    return [thing = std::move(thing)](Figure& figure, double phase) {
        constexpr Point middle{24, 24};
        // The height shrinks to .3 at phases .25 and .75 and is full at 0, .5 and 1. It never
        // reaches 0, which cairo could not invert.
        const double turn = fullTurn * phase, flat = .3 + .7 * std::abs(std::cos(turn));
        figure.mark([&](cairo_t* c) {
            cairo_save(c);
            cairo_translate(c, middle.x, middle.y);
            cairo_rotate(c, turn);
            cairo_scale(c, 1, flat);
            thing(c);
            cairo_restore(c);
        });
    };
}

Drawing wheelOf(int count, std::function<void(cairo_t* c, int number)> spoke) {
    return [=](cairo_t* c) {
        Layer light(c);
        for (int number = 0; number < count; number++) {
            cairo_save(light);
            cairo_rotate(light, number * fullTurn / count);
            spoke(light, number);
            cairo_restore(light);
        }
        // Blurring the joined pieces once softens them as a whole.
        blur(light, .9);
        light.put(c);
    };
}

Drawing heapOf(double size, double high, std::function<void(Figure& heap, Point middle, int number)> thing) {
    return [=](cairo_t* c) {
        constexpr Size ground{440, 90};
        // The fixed seed gives the same heap at each drawing.
        SeededRandom random(14);
        Figure heap(c, Area{-20, -40, ground.w + 20, ground.h + 40});
        int number = 0;
        // Rows go from the top down, so lower things overlap higher ones. `size` must be above 0,
        // or the loops would not advance.
        for (double up = high; up > -size; up -= size * .7)
            for (double x = -size / 2 + random.between(0, size / 2); x < ground.w - size; x += size * 1.15)
                if (const double rise = up + random.between(-.15, .15) * size; rise < high * std::pow(1 - std::max(0., x) / ground.w, 1.2))
                    thing(heap, {x, ground.h - rise - size * .3}, number++);
        place(c, heap.canvas, 3);
    };
}

}  // namespace art
