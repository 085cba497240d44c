/*
 * Covers a stretch of skin with many small shapes: scales on a turned grid, furrows on a shaken
 * grid, spots at random places. Each function returns a drawing that keeps copies of its
 * arguments. Leather and spots seed their random numbers at every call, so the same drawing looks
 * alike each time.
 */
#include "media/parts/Scales.h"
#include "media/paint/Noise.h"

namespace art {

Drawing scales(Point from, Point to, double size, double turn, std::function<Colour(Point)> colour) {
    return [=](cairo_t* c) {
        // Rows run across the body. They are drawn from the tail to the head, so that each row covers the roots of the
        // row before.
        const double reach = std::hypot(to.x - from.x, to.y - from.y) / 2 + size;
        const Point middle = between(from, to, .5);
        int row = 0;
        // With a size of 10, rows lie 6.2 apart and the scales have a radius of 5.8, so neighbours
        // overlap. Odd rows start half a scale further on, which puts their scales over the gaps.
        for (double along = reach; along > -reach; along -= size * .62, row++)
            for (double across = -reach + (row & 1 ? size / 2 : 0); across < reach; across += size) {
                Point at = polar(polar(middle, turn, along), turn + pi / 2, across);
                // The colour is asked for once, at the scale's centre, so a pattern changes from
                // scale to scale and not within one.
                Colour tone = colour(at);
                painted(disc(at, size * .58),
                        around(polar(at, turn, size * .1), size * .62,
                               {{0, tone * .72}, {.7, tone}, {.93, mix(tone, 0xffffff, .4)}, {1, tone * .4}}))(c);
            }
    };
}

Drawing leather(Point from, Point to, double cell, Colour furrow, double strength, int seed) {
    return [=](cairo_t* c) {
        SeededRandom random(seed);
        for (double y = from.y; y < to.y; y += cell)
            for (double x = from.x; x < to.x; x += cell) {
                // Each oval strays by up to .28 of a cell from its grid place. This hides the grid
                // while the outlines still cross into a net.
                Point at{x + random.between(-.28, .28) * cell, y + random.between(-.28, .28) * cell};
                double turn = random.between(-.28, .28) * 4;
                drawn(oval(at, cell * (.52 + random.between(-.28, .28) * .4), cell * .4, turn), alpha(furrow, strength),
                      cell * .13)(c);
            }
    };
}

Drawing spots(int count, Point from, Point to, double smallest, double largest, Colour colour, int seed) {
    return [=](cairo_t* c) {
        SeededRandom random(seed);
        for (int i = 0; i < count; i++) {
            Point at{lerp(from.x, to.x, random.between(0, 1)), lerp(from.y, to.y, random.between(0, 1))};
            // The product of two random shares favours small spots: between 2 and 10 the average
            // is 4, not 6.
            double size = lerp(smallest, largest, random.between(0, 1) * random.between(0, 1));
            painted(oval(at, size, size * .8, random.between(0, 1) * pi), colour)(c);
        }
    };
}

}  // namespace art
