#include "media/parts/Dragons.h"

#include "media/parts/Creatures.h"
#include "media/parts/SkyDragonHead.h"

namespace art {

namespace {

// From the neck to the tail; nearer to the head it lies in front of the rest.
class Body {
public:
    Body(const SkyDragon& look, const Line& spine, double thick) : look(look), thick(thick), way(placesAlong(spine, thick * .5)), last(int(way.size()) - 1) {}

    void trunk(Sculpture& sculpture) const;
    void comb(Sculpture& sculpture) const;
    void legs(Sculpture& sculpture) const;
    void tail(Sculpture& sculpture) const;
    Point neck() const { return way.front(); }

private:
    double radius(int i) const {
        const double along = double(i) / last;
        return thick * (.37 + .17 * std::sin(pi * std::min(1., along * 1.8))) * (1 - .86 * smooth(.45, 1, along));
    }
    Vec at(double i) const {
        const int from = std::min(int(i), last - 1);
        const Point on = between(way[std::size_t(from)], way[std::size_t(from + 1)], i - from);
        return {on.x, on.y, -i * thick * .1};
    }
    Vec ahead(int i) const {
        const Point on = way[std::size_t(std::max(0, i - 1))] - way[std::size_t(std::min(last, i + 1))];
        return unit(Vec{on.x, on.y, 0});
    }
    Vec back(int i) const { return {ahead(i).y, -ahead(i).x, 0}; }
    void tuft(Mass& hair, Vec root, Vec tip, double wide) const {
        const Vec middle = between(root, tip, .5);
        hair.limb(root, wide, middle, wide * .8, look.flame).limb(middle, wide * .8, tip, wide * .06, look.tip);
    }
    Mass& hair(Sculpture& sculpture) const {
        return sculpture.mass({.gloss = .3, .focus = 12, .fuzz = .3, .flesh = .4, .relief = thick * .014, .width = thick * .04, .length = thick * .5}, thick * .06);
    }

    const SkyDragon& look;
    const double thick;
    const Line way;
    const int last;
};

void Body::trunk(Sculpture& sculpture) const {
    std::vector<Mass::Bead> hide, belly;
    std::vector<Vec> line;
    for (int i = 0; i <= last; i++) {
        const double wide = radius(i);
        hide.push_back({at(i), wide});
        belly.push_back({at(i) - back(i) * (wide * .46) + Vec{0, 0, wide * .42}, wide * .64});
        line.push_back(at(i));
    }
    Finish scaly = finish::scales;
    scaly.relief = thick * .022, scaly.width = scaly.length = thick * .11;
    sculpture.mass(scaly, 0).chain(hide, look.hide.body).pattern([hide = look.hide, wide = thick * .2](Vec place, Colour before) {
        const double row = std::floor(place.y / wide * 1.5);
        double edge = 1;  // of the scale that lies on top; every second row is shifted by half of one
        for (const double over : {1., 0.}) {
            const double across = place.x / wide + std::fmod(std::abs(row + over), 2) * .5, out = std::hypot(across - std::round(across), place.y / wide - (row + over - 1) / 1.5) / .72;
            if (out < 1) edge = out;
        }
        return mix(mix(before, hide.light, .5 * (1 - edge)), hide.deep, .75 * smooth(.7, 1, edge));
    });
    sculpture.mass(finish::hide, 0).chain(belly, look.belly).pattern(ringed(line, thick * .24, thick * 2, mix(look.belly, 0x7c3808, .7), .85));
}

void Body::comb(Sculpture& sculpture) const {
    Mass& comb = sculpture.mass(finish::silk, thick * .05);
    for (int i = 1; i < last; i++)
        for (const double half : {0., .5}) {
            const double wide = radius(i);
            const Vec root = at(i + half) + back(i) * (wide * .84), tip = root + back(i) * (wide * 1.1) - ahead(i) * (wide * .7);
            tuft(comb, root, tip, wide * .26);
        }
}

void Body::legs(Sculpture& sculpture) const {
    Mass& skin = sculpture.mass(finish::scales, thick * .14);
    Mass& claws = sculpture.mass(finish::horn, 0);
    Mass& tufts = hair(sculpture);
    for (const double along : {.24, .6}) {
        const int i = int(along * last);
        const Vec on = ahead(i), down = back(i) * -1, hip = at(i) + down * (radius(i) * .4) + Vec{0, 0, thick * .34};
        const Vec knee = at(i) + down * (thick * 1.05) - on * (thick * .3) + Vec{0, 0, thick * .5}, foot = at(i) + down * (thick * 1.3) + on * (thick * .7) + Vec{0, 0, thick * .6};
        skin.chain({{hip, thick * .34}, {knee, thick * .21}, {foot, thick * .17}}, look.hide.body).ball(foot, thick * .21, look.hide.body);
        const Vec forth = unit(foot - knee), aside{-forth.y, forth.x, 0};
        for (const double toe : {-.9, -.3, .3, .9}) {
            const Vec way = forth * std::cos(toe) + aside * std::sin(toe), joint = foot + way * (thick * .36);
            skin.blend(thick * .06).limb(foot, thick * .12, joint, thick * .1, look.hide.body);
            claws.limb(joint, thick * .085, joint + way * (thick * .3) + Vec{0, thick * .06, 0}, thick * .01, 0xfff4d8);
        }
        for (const double turn : {-.5, 0., .5}) tuft(tufts, knee, knee - (forth * std::cos(turn) + aside * std::sin(turn)) * (thick * .8), thick * .13);
    }
}

void Body::tail(Sculpture& sculpture) const {
    Mass& tufts = hair(sculpture);
    const Vec on = ahead(last) * -1, aside{-on.y, on.x, 0};
    for (const double turn : {-.9, .9, -.45, .45, 0.})
        tuft(tufts, at(last) - on * (thick * .1), at(last) + (on * std::cos(turn) + aside * std::sin(turn)) * (thick * (1.5 - .5 * std::abs(turn))), thick * .15);
}

}  // namespace

void skyDragon(Figure& figure, const SkyDragon& look, const Line& spine, double thick, double headSize) {
    const Body body(look, spine, thick);
    Sculpture sculpture;
    body.trunk(sculpture);
    body.comb(sculpture);
    if (look.legs) body.legs(sculpture);
    body.tail(sculpture);
    sculpture.put(figure);
    if (headSize == 0) return;
    figure.stamp([&](cairo_t* c) {
        cairo_translate(c, body.neck().x - 78 * headSize, body.neck().y - 104 * headSize);
        cairo_scale(c, headSize, headSize);
        Figure head(c, Area{-10, -10, 230, 200});
        skyDragonHead(head, look.hide, look.closed);
        head.canvas.put(c);
    });
}

}  // namespace art
