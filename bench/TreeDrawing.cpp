/*
 * Draws a scene through the display tree. The constructor builds the nodes once: a world node,
 * below it groups and clip nodes with the pictures, and the texts. From then on, `frame` steps the
 * scene, copies its numbers into these nodes with `move` and renders the stage into the canvas.
 * Nodes and scene entries are matched by index alone, so both must keep the same order.
 */
#include "bench/TreeDrawing.h"

#include "bench/Scene.h"
#include "engine/display/Image.h"
#include "engine/display/Renderer.h"
#include "engine/display/Stage.h"
#include "engine/text/Font.h"
#include "engine/text/Text.h"

namespace {

BitmapFont digitFont(const Texture& atlas) {
    BitmapFont font{28, 28, 22, {}};
    for (int i = 0; i < 10; ++i) font.glyphs[U'0' + i] = {atlas.part({4. + 20 * i, 300, 14, 28}), 0, 0, 14};
    return font;
}

}  // namespace

struct TreeDrawing::State {
    explicit State(bool resting) : scene(resting) {}

    Image& add(Node& to, const Scene::Picture& p) {
        auto& image = to.make<Image>(pictures[p.number]);
        // The middle of a 64 x 64 picture. Position and rotation thus refer to its centre, as they
        // do in `FastestDrawing`.
        image.pivot(32, 32);
        image.alpha(p.alpha);
        return image;
    }

    static void move(const std::vector<Image*>& images, const std::vector<Scene::Picture>& pictures) {
        for (std::size_t i = 0; i < images.size(); ++i) {
            const Scene::Picture& p = pictures[i];
            images[i]->at(p.x, p.y);
            images[i]->rotation(Angle::radians(p.angle));
        }
    }

    void move() {
        world->at(scene.worldX, scene.worldY);
        move(free, scene.free);
        move(clipped, scene.clipped);
        for (int i = 0; i < scene.texts; ++i) {
            char digits[9];
            scene.digits(i, digits);
            texts[i]->text(digits);
        }
    }

    Scene scene;
    Stage stage;
    Canvas canvas;
    std::vector<Texture> pictures;
    Node* world = nullptr;
    // Plain pointers to nodes in the tree of `stage`, in the order of the scene's lists of the
    // same names.
    std::vector<Image*> free, clipped;
    std::vector<Text*> texts;
};

TreeDrawing::TreeDrawing(bool resting, const Texture& atlas) : state(std::make_unique<State>(resting)) {
    State& s = *state;
    s.world = &s.stage.root().make<Node>();
    // Has to come before the first `add`, which looks up its texture here. Picture 6 lies in
    // column 2 and row 1, at (148, 76).
    for (int i = 0; i < 16; ++i) s.pictures.push_back(atlas.part({4. + 72 * (i % 4), 4. + 72 * (i / 4), 64, 64}));
    Node* group = nullptr;
    for (std::size_t i = 0; i < s.scene.free.size(); ++i) {
        // Starts a new group at pictures 0, 40, 80 and so on. Picture 85 lands in group 2, which
        // stands at (-2, -4).
        if (i % 40 == 0) {
            group = &s.world->make<Node>();
            group->at(Scene::groupX(int(i) / 40), Scene::groupY(int(i) / 40));
        }
        s.free.push_back(&s.add(*group, s.scene.free[i]));
    }
    for (int i = 0; i < s.scene.clips; ++i) {
        auto& clip = s.world->make<Node>();
        clip.at(Scene::clipX(i), Scene::clipY(i));
        clip.clipRect(Rect{0, 0, 130, 400});
        for (int j = 0; j < s.scene.inClip; ++j)
            s.clipped.push_back(&s.add(clip, s.scene.clipped[std::size_t(i * s.scene.inClip + j)]));
    }
    // Registered before the first text asks for this font by name.
    fonts::add("digits", digitFont(atlas));
    for (int i = 0; i < s.scene.texts; ++i) {
        auto& text = s.world->make<Text>("", TextStyle{.font = "digits", .size = 28});
        text.at(Scene::textX(i), Scene::textY(i));
        s.texts.push_back(&text);
    }
    // Gives the pictures their first places and the texts their digits. A resting scene depends on
    // this call, since `frame` doesn't move it again.
    s.move();
}

TreeDrawing::~TreeDrawing() = default;

// The canvas belongs to this object, and the next call draws into the same one, so the reference
// is of use only until then.
const Canvas& TreeDrawing::frame() {
    State& s = *state;
    s.scene.step();
    if (!s.scene.resting) s.move();
    Renderer(s.canvas).draw(s.stage.root(), Stage::size, 1);
    return s.canvas;
}
