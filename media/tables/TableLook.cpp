#include "media/tables/TableLook.h"

#include "media/paint/Noise.h"

namespace art {

Rail wooden(Tones tones) {
    return [tones](Layer& plank) {
        const Area area = extentOf(plank);
        filled(down(area.y, area.y + area.h, tones))(plank);
        Dice dice(5);
        for (int i = 0; i < 420; i++) {
            const double x = dice.between(area.x - 200, area.x + area.w), y = dice.between(area.y, area.y + area.h);
            const double length = dice.between(60, 320), bend = dice.between(-2, 2);
            drawn(curve({{x, y}, {x + length / 2, y + bend}, {x + length, y}}),
                  i & 1 ? Colour(0x1c0602, .38) : Colour(0xffb878, .16), dice.between(.5, 1.6))(plank);
        }
    };
}

Rail marble(Colour stone, Colour vein) {
    return [stone, vein](Layer& plank) {
        perPixel(plank, [&](double x, double y) {
            const double bent = fractalNoise(x / 90, y / 50, 5, 3) * 9 + x / 130 + y / 60;
            const double line = std::pow(1 - std::abs(std::sin(bent * pi)), 14);
            const Colour clouds = mix(stone, vein, fractalNoise(x / 60, y / 40, 4, 8) * .34);
            return mix(clouds, vein, line * .75);
        });
    };
}

}  // namespace art
