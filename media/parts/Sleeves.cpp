#include "media/parts/Sleeves.h"

namespace art {

void waterSleeve(Figure& figure, const Line& silk, double atWrist, double atHem, Colour hem) {
    const Point end = silk.back();
    const double across = angleOf(silk[silk.size() - 2], end) + pi / 2;
    const auto crease = [&](double share, Colour colour) { return drawn(strand(silk, atWrist * share, atHem * share), colour, atWrist * .095); };
    figure.add(matter::silk, strand(silk, atWrist, atHem), along(silk.front(), end, {0xffffff, 0xffeef4, 0xc4e8f4}),
               all({crease(.3, {0x7080c8, .4}), crease(.68, {0xe08cb0, .45}),
                    drawn(curve({polar(end, across, atHem), polar(end, across, -atHem)}), hem, atHem * .24)}));
}

}  // namespace art
