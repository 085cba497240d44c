/*
 * Keeps each pop-up in an entry of its own, on top of a veil if it is modal. put() builds the
 * entry and ties it to the owner's scope. A pop-up can leave without telling the layer, so tidy()
 * looks for entries that have lost theirs, on every tick and whenever a pop-up is put or taken.
 */
#include "engine/ui/PopUps.h"

#include "engine/display/Image.h"
#include "engine/display/Stage.h"
#include "engine/ui/Layout.h"

#include <algorithm>

namespace {

std::unique_ptr<Node> darkVeil() {
    auto veil = std::make_unique<Quad>(Stage::size.width, Stage::size.height, 0x000000);
    veil->alpha(0.5);
    return veil;
}

}  // namespace

// A pop-up, with its veil beneath it.
struct PopUps::Entry : Node {
    explicit Entry(Node& popUp) : popUp(popUp) {}

    bool open() const { return std::ranges::count(children(), &popUp, &std::unique_ptr<Node>::get); }

    Node& popUp;  // may be deleted already, so only its address is used
    Scope::Hold owner;
};

PopUps::PopUps()
    : makeVeil(darkVeil),
      watch(
          scope(), everyTick, 0, [this] { tidy(); }, Fn{}, this) {
    watch.start();
}

PopUps& PopUps::of(Stage& stage) {
    for (const auto& child : stage.root().children())
        if (auto* layer = dynamic_cast<PopUps*>(child.get()); layer && layer->top) return *layer;
    PopUps& layer = addOver(stage.root());
    layer.top = true;
    return layer;
}

PopUps& PopUps::addOver(Node& container) { return container.make<PopUps>(); }

void PopUps::put(std::unique_ptr<Node> popUp, Scope& owner, Options options) {
    tidy();
    Entry& entry = make<Entry>(*popUp);
    if (options.modal) {
        entry.add(makeVeil());
        // A press that began before the veil came would otherwise end as a tap on what now lies
        // beneath it.
        if (stage()) stage()->cancelInput();
    }
    Node& shown = entry.add(std::move(popUp));
    if (options.centred) centre(shown);
    entry.owner = owner.atClose([&entry] { entry.dispose(); });
}

std::unique_ptr<Node> PopUps::take(Node& popUp) {
    auto taken = popUp.take();
    tidy();
    return taken;
}

void PopUps::centre(Node& popUp) {
    const auto [width, height] = Stage::size;
    popUp.rotation(Angle::degrees(upright ? -90 : 0));
    // On a stage of 960 by 640, a pop-up of 200 by 100 goes to (380, 270). Upright, its own
    // left-to-right runs up the stage, so its corner goes to (430, 420).
    putCorner(popUp, upright ? Point{(width - popUp.height()) / 2, (height + popUp.width()) / 2}
                             : Point{(width - popUp.width()) / 2, (height - popUp.height()) / 2});
}

bool PopUps::empty() const {
    return std::ranges::none_of(children(), [](const auto& child) { return static_cast<Entry&>(*child).open(); });
}

void PopUps::tidy() {
    if (top && parent()->children().back().get() != this) raise();
    // Counts down, so that an entry that leaves the list doesn't shift those still to be visited.
    for (std::size_t i = children().size(); i-- > 0;) {
        auto& entry = static_cast<Entry&>(*children()[i]);
        if (!entry.open()) entry.dispose();
    }
}
