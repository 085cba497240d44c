/*
 * Puts a slot into its busiest lasting state, and leaves the measuring to the caller. The game is
 * entered and its guide hidden, a spin is started whose reply is held back, and the pictures of
 * the lines are switched on. Only then does `timeOf` get a function that ticks and draws once.
 */
#include "bench/slotTick.h"

#include "client/assets.h"
#include "client/widget/lobby/enterGame.h"
#include "client/widget/slot/ControlBar.h"
#include "client/widget/slot/GuidePager.h"
#include "engine/display/Image.h"
#include "engine/display/Renderer.h"
#include "tour/World.h"

using namespace std::chrono_literals;

namespace {

void enter(World& world, std::string_view game) {
    world.enterLobby();
    enterGame({.gameid = std::string(game), .status = "active", .type = "singleplayer", .multiplier = 1}, {});
    world.runUntil([&] { return world.find<GuidePager>() != nullptr; }, 60);
    world.find<GuidePager>()->visible(false);
}

// The node that contains the pictures of lines while they are shown, or null if the game has none.
const Node* linesOf(World& world, const slots::SlotSpec& spec) {
    if (spec.lines.picture.empty()) return nullptr;
    // One picture is enough to find them all: its parent's children are what `slotTickTime` makes
    // visible.
    const Texture line = assets.gameAssetsManager.texture(numbered(spec.lines.picture, 1));
    const Node* first = world.find([&](Node& node) {
        const auto* image = dynamic_cast<Image*>(&node);
        return image && image->texture() == line;
    });
    return first ? first->parent() : nullptr;
}

}  // namespace

double slotTickTime(const slots::SlotSpec& spec, const std::function<double(const std::function<void()>&)>& timeOf) {
    Stage stage;
    World world(stage, "tolvane_my_kiosk", World::Media::blank);
    enter(world, spec.id);
    const Node* lines = linesOf(world, spec);
    // Must come before the tap. With its reply a day away, the spin outlasts however many ticks
    // `timeOf` runs.
    world.server.follow({.action = "draw" + std::string(spec.module), .delay = 24h});
    stage.tap(world.find<ControlBar>()->button(slots::Role::spin));
    world.run(2);
    if (lines)
        for (const auto& picture : lines->children()) picture->visible(true);

    Canvas canvas;
    return timeOf([&] {
        stage.tick();
        Renderer(canvas).draw(stage.root(), Stage::size, 1);
    });
}
