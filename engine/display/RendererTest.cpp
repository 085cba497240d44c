// Checks a few pixels of pictures that the software driver draws.
#include "engine/display/Emitter.h"
#include "engine/display/Image.h"
#include "engine/testing/testWindow.h"

#include <gtest/gtest.h>

#include <cstdlib>
#include <vector>

namespace {

constexpr Colour red = 0xff0000, green = 0x00ff00, blue = 0x0000ff, white = 0xffffff, black = 0;

// A picture in four quarters: red and green above, blue and white below.
Pixels fourColours(int side) {
    Pixels pixels(side, side);
    for (int y = 0; y < side; ++y) {
        for (int x = 0; x < side; ++x) {
            const bool right = x >= side / 2, low = y >= side / 2;
            const Colour colour = low ? (right ? white : blue) : (right ? green : red);
            for (int part = 0; part < 3; ++part) pixels.at(x, y)[part] = std::uint8_t(colour >> (16 - 8 * part));
            pixels.at(x, y)[3] = 255;
        }
    }
    return pixels;
}

class Drawing : public testing::Test {
protected:
    Application& window = testWindow();
    Node& root = window.stage().root();
    Album album;
    Texture squares = album.add(fourColours(40));

    struct Spot {
        int x, y;
        Colour colour;
    };
    // Takes one picture for all spots. In each pixel the channel that is furthest off decides, and
    // it may be off by 3.
    void expect(std::initializer_list<Spot> spots) {
        const Pixels picture = window.takePicture();
        for (const Spot& spot : spots) {
            const std::uint8_t* pixel = picture.at(spot.x, spot.y);
            int off = 0;
            for (int part = 0; part < 3; ++part)
                off = std::max(off, std::abs(pixel[part] - int(spot.colour >> (16 - 8 * part) & 255)));
            EXPECT_LE(off, 3) << std::hex << spot.colour << " expected, but "
                              << (pixel[0] << 16 | pixel[1] << 8 | pixel[2]) << " seen at " << std::dec << spot.x
                              << ", " << spot.y;
        }
    }
};

TEST_F(Drawing, ParticlesCoverOrAddTheirLight) {
    root.make<Quad>(400, 200, blue);
    for (const bool additive : {false, true}) {
        // The particles keep their size of 40, so those of the first emitter cover 80 to 120
        // across. The spots 10 to either side of an emitter fall into different quarters of the
        // picture, and 330 lies beyond the second, which ends at 320.
        const Spray still{.rate = 60, .life = 99, .spread = 0, .size = 40, .endSize = 40, .additive = additive};
        auto& emitter = root.make<Emitter>(still, squares);
        emitter.at(additive ? 300 : 100, 100);
        emitter.start(emitter.scope().clock());
    }
    window.stage().runTicks(2);
    expect({{90, 90, red}, {110, 90, green}, {290, 90, red | blue}, {310, 90, green | blue}, {330, 90, blue}});
}

}  // namespace

TEST_F(Drawing, CutsAtClipsHoweverTheyAreTurned) {
    struct Clip {
        double x, y, rotation, scaleX, skewY;
    };
    struct Case {
        const char* name;
        Clip outer, inner;
    };
    constexpr Rect area{-60, -40, 120, 80};
    const Case cases[] = {
        {"straight", {300, 200, 0, 1, 0}, {20, 10, 0, 1, 0}},
        {"upright in a turned one", {300, 200, .5, 1, 0}, {20, 10, -.5, 1, 0}},
        {"turned in an upright one", {300, 200, 0, 1, 0}, {20, 10, .8, 1, 0}},
        {"both turned", {300, 200, 2.5, 1.5, 0}, {20, -10, .8, 1, 0}},
        {"mirrored and skewed", {300, 200, .3, -2, 0}, {20, 10, .2, 1, .7}},
        {"beyond the edge of the stage", {30, 620, .3, 2, 0}, {0, 0, 0, 1, 0}},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        // Starts with the root, so that clips.back() is the parent of the next node. The outer
        // clip ends up at 1, its child at 2.
        std::vector<Node*> clips{&root};
        for (const Clip& clip : {c.outer, c.inner}) {
            Node& node = clips.back()->make<Node>();
            node.at(clip.x, clip.y);
            node.rotation(Angle::radians(clip.rotation));
            node.scaleX(clip.scaleX);
            node.skewY(Angle::radians(clip.skewY));
            node.clipRect(area);
            clips.push_back(&node);
        }
        // These squares cover -110 to 110 both ways, more than the clip area. For i = 45, x = 5 *
        // 11 - 110 = -55 and y = 2 * 11 - 110 = -88.
        for (int i = 0; i < 400; ++i) clips.back()->make<Quad>(11, 11).at(i % 20 * 11 - 110, i / 20 * 11 - 110);

        // A pixel must be white inside all clips and black elsewhere; those on an edge aren't looked at.
        const Pixels picture = window.takePicture();
        int wrong = 0, seen = 0;
        for (int y = 2; y < picture.height; y += 3) {
            for (int x = 2; x < picture.width; x += 3) {
                // Becomes the distance from the pixel's middle to the nearest side of either clip,
                // in that clip's own units, and negative outside. It can be 40 at most, half the
                // height of the area, so 100 never decides.
                double within = 100;
                for (const Node* clip : {clips[1], clips[2]}) {
                    const Point own = clip->toOwn({x + .5, y + .5});
                    within =
                        std::min({within, own.x - area.x, area.right() - own.x, own.y - area.y, area.bottom() - own.y});
                }
                if (std::abs(within) < 1.5) continue;
                seen += within > 0;
                wrong += picture.at(x, y)[0] != (within > 0 ? 255 : 0);
            }
        }
        EXPECT_EQ(wrong, 0);
        // Makes sure that the clips overlap on the stage at all; otherwise a picture that is black
        // all over would pass.
        EXPECT_GT(seen, 100);
        root.clear();
    }
}

TEST_F(Drawing, FadesTowardsTheSidesOfItsClip) {
    struct Row : Node {
        void draw(Canvas& canvas) const override {
            canvas.fadingAtSides(40, [&] {
                // On the stage this fills 70 to 470, past both sides of the clip, which spans 100
                // to 300. The fade is measured from the clip: at 130 the light is 30 / 40 * 255 =
                // 191, at 280 it is 20 / 40 * 255 = 127.
                for (int x = 0; x < 400; x += 5) canvas.fill({double(x), 0, 5, 20}, 0xffffff);
            });
        }
    };
    // Hides the fixture's `window`, hence `this->window` below.
    Node& window = root.make<Node>();
    window.at(100, 50);
    window.clipRect(Rect{0, 0, 200, 20});
    window.make<Row>().x(-30);
    const Pixels picture = this->window.takePicture();
    for (const auto& [x, light] :
         {std::pair{95, 0}, {110, 64}, {130, 191}, {150, 255}, {250, 255}, {280, 127}, {305, 0}}) {
        SCOPED_TRACE(x);
        EXPECT_NEAR(picture.at(x, 60)[0], light, 6);
    }
}

TEST_F(Drawing, KeepsTheEdgesOfSlicedPictures) {
    Image& image = root.make<Image>(squares, Slices::nine({10, 10, 20, 20}));
    // The edges keep their 10 units, and the middle stretches from 20 by 20 to 180 by 80. The
    // colours meet in the middle of the picture, so now at 10 + 90 = 100 across and 10 + 40 = 50
    // down.
    image.size(200, 100);
    expect(
        {{2, 2, red}, {197, 2, green}, {2, 97, blue}, {197, 97, white}, {95, 5, red}, {105, 5, green}, {5, 45, red}});
    image.size(10, 10);  // too small for its edges
    expect({{2, 2, red}, {7, 2, green}, {7, 7, white}, {12, 5, black}});

    root.clear();
    Image& bar = root.make<Image>(squares, Slices::three(10, 20));
    // Three slices stretch across only: the height stays 40, so y = 42 is empty.
    bar.width(200);
    expect({{5, 5, red}, {195, 5, green}, {5, 35, blue}, {100, 42, black}});
}

TEST_F(Drawing, CropsPicturesWithoutMovingThem) {
    Image& image = root.make<Image>(squares);
    image.at(100, 100);
    image.scale(2);
    // Counted in the picture's own units, before the scale. What is left begins at 100 + 2 * 10 =
    // 120 across and ends at 100 + 2 * (40 - 30) = 120 down.
    image.crop({.left = 10, .bottom = 30});
    expect({{115, 110, black}, {125, 110, red}, {175, 110, green}, {125, 125, black}});
    EXPECT_EQ(image.hit({5, 5}), nullptr) << "what is cut off takes no touches";
    EXPECT_EQ(image.hit({15, 5}), &image);
}

TEST_F(Drawing, PassesToneAndTransparencyDown) {
    Node& group = root.make<Node>();
    group.tone({-1, -.1f});
    Image& image = group.make<Image>(squares);
    // The greys look as bright as the colours, less a tenth.
    expect({{5, 5, 0x333333}, {25, 5, 0x7c7c7c}, {25, 25, 0xe6e6e6}});
    // Tones add up from parent to child: 255 * (1 - .1 - .1) = 204, or 0xcc.
    image.tone({0, -.1f});
    expect({{25, 25, 0xcccccc}});
    group.tone({});
    group.alpha(.5);
    image.tone({});
    image.alpha(.5);
    // The alphas multiply: .5 * .5 * 255 is about 64, or 0x40, over black.
    expect({{25, 25, 0x404040}});
}

TEST_F(Drawing, SurroundsWithAHalo) {
    root.make<Quad>(200, 200, blue);
    Image& image = root.make<Image>(squares);
    image.at(50, 50);
    image.tone({-1, -1});  // black: the halo keeps its colour
    image.halo({red, 6});
    const Pixels picture = window.takePicture();
    // Just left of the image three of the eight copies overlap at half strength: 1 - .5 * .5 * .5
    // = .875, so red is about 223. The last spot, at 42, is 8 units away and beyond the radius of
    // 6.
    EXPECT_GT(picture.at(47, 70)[0], 200);
    EXPECT_GT(picture.at(92, 70)[0], 200);
    EXPECT_EQ(picture.at(70, 70)[0], 0);
    EXPECT_EQ(picture.at(42, 70)[0], 0);
}

TEST_F(Drawing, ChangesBatchesOnlyWithThePage) {
    const Texture large = album.add(Pixels(2000, 1000));  // has a page of its own
    // Plain pictures, transparent quads and toned slices alternate, yet all 60 nodes must fit in
    // one draw call.
    for (int i = 0; i < 20; ++i) {
        root.make<Image>(squares).at(i * 10, 0);
        root.make<Quad>(5, 5).alpha(.5);
        root.make<Image>(squares, Slices::nine({10, 10, 20, 20})).tone({-1, 0});
    }
    window.takePicture();
    EXPECT_EQ(window.counters().drawCalls, 1);
    // If this were drawn, the page would change to it and back again for the next image, which
    // takes more than one draw call.
    root.make<Image>(large).at(2000, 0);  // can't be seen
    root.make<Image>(squares);
    window.takePicture();
    EXPECT_EQ(window.counters().drawCalls, 1);
}
