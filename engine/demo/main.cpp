// Shows what the platform layer can do: pictures, clips, texts and controls that move and react to fingers.
// With a file name it writes a picture of itself there.
#include "engine/Application.h"
#include "engine/display/Clip.h"
#include "engine/display/Image.h"
#include "engine/motion/Random.h"
#include "engine/motion/Timer.h"
#include "engine/text/Text.h"

#include <cmath>
#include <cstdio>
#include <numbers>

namespace {

// A glossy chip: a disc with a light rim and notches in it.
Pixels chip(Colour colour) {
    constexpr int side = 96;
    constexpr double radius = side / 2. - 1;
    Pixels pixels(side, side);
    for (int y = 0; y < side; ++y) {
        for (int x = 0; x < side; ++x) {
            // Distances run from the middle of a pixel to the middle of the disc, so both halves
            // come out alike: column 0 gives -47.5, column 95 gives 47.5.
            const double dx = x + .5 - side / 2., dy = y + .5 - side / 2., from = std::hypot(dx, dy);
            // Smooths the rim over one pixel: with a radius of 47, a pixel at 46.5 is covered
            // fully, one at 47 by half, one at 47.5 not at all.
            const double cover = std::clamp(radius - from + .5, 0., 1.);
            // The added full turn keeps the angle positive, since `fmod` would keep a minus sign.
            // A step of .785 is an eighth of a turn, and its first half is light.
            const bool notch = from > radius * .78 && std::fmod(std::atan2(dy, dx) + 2 * std::numbers::pi, .785) < .39;
            const bool ring = std::abs(from - radius * .68) < 1.5;
            const double light = (1.1 - .5 * (y + x) / (2 * side)) * cover;
            for (int part = 0; part < 3; ++part) {
                const int own = int(colour >> (16 - 8 * part) & 255);
                // The colour is already multiplied by the cover. The limit keeps it from exceeding
                // the alpha value, and from overflowing the byte where 245 * 1.1 gives 269.
                pixels.at(x, y)[part] = std::uint8_t(std::min(255 * cover, (notch || ring ? 245 : own) * light));
            }
            pixels.at(x, y)[3] = std::uint8_t(255 * cover);
        }
    }
    return pixels;
}

// Can be thrown about.
class Chip : public Image {
public:
    explicit Chip(const Texture& texture) : Image(texture) { pivot(48, 48); }

protected:
    void touched(std::span<const Touch> touches) override {
        for (const Touch& t : touches) {
            if (t.phase == Touch::began) {
                raise();
                halo({0xffffff, 4});
                scope().motion().tween(*this, .15, {{Property::scaleX, 1.3}, {Property::scaleY, 1.3}});
            } else if (t.phase == Touch::moved) {
                // Adds the finger's step instead of jumping to the finger, so the chip stays held
                // at the point where it was gripped.
                at(x() + t.at.x - t.before.x, y() + t.at.y - t.before.y);
            } else {
                halo({});
                scope().motion().tween(*this, .4, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.ease = backOut});
            }
        }
    }
};

// The strip slides down behind a fixed window and starts over without a visible jump, because
// picture i + 4 equals picture i. This needs a number of chips that divides 4, and a speed above
// 0.
void showReel(Node& table, const std::vector<Texture>& chips, double x, double speed) {
    Node& window = table.make<Node>();
    window.at(x, 150);
    window.clipRect(Rect{0, 0, 110, 340});
    window.make<Quad>(110, 340, 0x0c2b20);
    Node& strip = window.make<Node>();
    for (int i = 0; i < 8; ++i) strip.make<Image>(chips[i % chips.size()]).at(7, i * 112);
    strip.y(-4 * 112);
    // One pass moves four pictures, .7 seconds each: 2.8 seconds at speed 1, 1.75 at speed 1.6.
    strip.scope().motion().tween(strip, 4 * .7 / speed, {{Property::y, 0}}, {.ease = linear, .repeat = -1});
}

}  // namespace

int main(int count, char** arguments) {
    Application application("Demonstration");
    Node& root = application.stage().root();
    Album album;
    std::vector<Texture> chips;
    for (const Colour colour : {0xb3202au, 0x1f5fbfu, 0x1d8a4au, 0xd99a1cu}) chips.push_back(album.add(chip(colour)));

    root.make<Quad>(960, 640, 0x14543c).touchable(false);
    root.make<Text>("Everything here moves and reacts", TextStyle{.size = 34, .colour = 0xfff2c8}).at(40, 30);
    for (int i = 0; i < 3; ++i) showReel(root, chips, 40 + 130 * i, 1 + .3 * i);

    Text& sum = root.make<Text>("0", TextStyle{.size = 44, .colour = 0xffd24a});
    sum.at(40, 530);
    double shown = 0;
    Timer counting(application.stage().scope(), everyTick, 0, [&] {
        char text[20];
        std::snprintf(text, sizeof text, "%.2f", shown += .17);
        sum.text(text);
    });
    counting.start();

    for (int i = 0; i < 12; ++i) {
        Chip& chip = root.make<Chip>(chips[i % chips.size()]);
        // Four columns and three rows: chip 5 comes to column 1, row 1, at (630, 310).
        chip.at(520 + i % 4 * 110, 190 + i / 4 * 120);
        chip.scope().motion().tween(chip, 3 + i % 3, {{Property::rotation, 3.1}}, {.ease = sineInOut, .repeat = -1, .back = true});
    }

    // Without a file name the program runs in its window. With one, it lets the stage run first,
    // so that the picture shows things in motion, and reports a failed save by exit code 1.
    if (count < 2) return application.run(), 0;
    application.stage().runFor(2);
    return application.savePicture(arguments[1]) ? 0 : 1;
}
