#include "media/parts/Beards.h"

namespace art {

void trimmedBeard(Figure& figure, const Face& face, const Hue& hair) {
    const auto edge = [&](double x, double y, bool sharp = false) { return Node(face.centre + Point{x, y} * face.size, sharp); };
    const auto at = [&](double x, double y) { return onHead(face, x, y); };
    const double chin = 1.3 + face.chin;
    const Paint strands = down(edge(0, .1).y, edge(0, chin).y, {{0, hair.body}, {1, hair.deep}});
    figure.add(matter::fur, blob({edge(-1.02, .06, true), edge(-1, .6), edge(-.62, 1.12), edge(0, chin), edge(.62, 1.12), edge(1, .6), edge(1.02, .06, true),
                                  edge(.86, .5), at(.5, .92), at(0, .98), at(-.5, .92), edge(-.86, .5)}), strands);
    for (const double side : {-1., 1.})
        figure.add(matter::fur, strand({at(0, .42), at(side * .34, .44), at(side * .66, .66)}, face.size * .22, face.size * .06), hair.body);
}

}  // namespace art
