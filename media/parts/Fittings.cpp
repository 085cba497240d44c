#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"

namespace art {

static const C white = hex(0xffffff);

void rivet(Figure& figure, P centre, double radius, const Stops& metal) {
    figure.part(matter::metal(metal), painted(disc(centre, radius), plain(white)));
}

void ring(Figure& figure, P centre, double radius, double thickness, const Stops& metal) {
    figure.part(matter::metal(metal), drawn(disc(centre, radius - thickness / 2), white, thickness));
}

void band(Figure& figure, const std::vector<Node>& line, double width, const Stops& metal) {
    figure.part(matter::metal(metal, width * .4), drawn(curve(line), white, width));
}

void chain(Figure& figure, const std::vector<Node>& line, double link, const Stops& metal) {
    const auto places = placesAlong(line, link * .78);
    for (size_t i = 0; i + 1 < places.size(); i++) {
        double turn = angleOf(places[i], places[i + 1]);
        P middle = between(places[i], places[i + 1], .5);
        // Every other link is seen from its edge.
        Shape shape = oval(middle, link * .55, i & 1 ? link * .12 : link * .34, turn);
        figure.part(matter::metal(metal), drawn(shape, white, link * .22));
    }
}

void hinge(Figure& figure, P centre, double width, double turn, const Stops& metal) {
    Shape leaves = turned(plate(centre.x - width / 2, centre.y - width * .22, width, width * .44, width * .12), centre, turn);
    Shape barrel = turned(plate(centre.x - width * .09, centre.y - width * .3, width * .18, width * .6, width * .09), centre, turn);
    figure.part(matter::metal(metal, width * .08), painted(leaves, plain(white)));
    figure.part(matter::metal(metal), painted(barrel, plain(white)));
    for (int side : {-1, 1}) rivet(figure, polar(centre, turn, side * width * .3), width * .07, metal);
}

void keyhole(Figure& figure, P centre, double size, const Stops& metal) {
    figure.part(matter::metal(metal, size * .3), painted(oval(centre, size, size * 1.25), plain(white)));
    Shape hole = together({disc({centre.x, centre.y - size * .25}, size * .32),
        facet({{centre.x - size * .16, centre.y - size * .2}, {centre.x + size * .16, centre.y - size * .2},
            {centre.x + size * .3, centre.y + size * .7}, {centre.x - size * .3, centre.y + size * .7}})});
    figure.flat(painted(hole, plain(hex(0x10060a))));
}

void sunDisc(Figure& figure, P centre, double radius, const Stops& metal, C heart) {
    figure.part(matter::metal(metal, radius * .3), painted(starShape(centre, 12, radius, radius * .74), plain(white)));
    figure.flat(painted(disc(centre, radius * .6), plain(hex(0x1c0804, .85))));
    bead(figure, centre, radius * .48, heart);
}

}  // namespace art
