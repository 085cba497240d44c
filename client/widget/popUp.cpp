/*
 * Supplies the frame and close button of the current brand, and manages one waiting icon per
 * container. The icon isn't stored anywhere: it is looked up among the container's direct
 * children, so repeated calls find the same one.
 */
#include "client/widget/popUp.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "engine/display/Clip.h"
#include "records/skins/BrandSkins.h"

namespace {

// A type of its own tells the icon from other clips in the same container.
struct LoadingIcon : Clip {
    using Clip::Clip;
};

LoadingIcon* iconIn(const Node& container) {
    for (const auto& child : container.children())
        if (auto* icon = dynamic_cast<LoadingIcon*>(child.get())) return icon;
    return nullptr;
}

}  // namespace

const Picture& popUpFrame() {
    const Picture& own = Enviroment::brand().skins->popUp->frame;
    return assets.of(own.pack).has(own.key) ? own : shippedFrame;
}

const TouchPictures& closeButton() { return Enviroment::brand().skins->popUp->close; }

void createLoadingMc(Node& container, std::optional<Spot> at) {
    const Spot place = at.value_or(Spot{container.width() / 2, container.height() / 2});
    LoadingIcon* icon = iconIn(container);
    if (!icon) {
        auto frames = assets.of(spinner.pack).frames(spinner.prefix);
        // Without frames, for instance before their pack is loaded, no icon appears, and a later
        // call can try again.
        if (frames.empty()) return;
        icon = &container.make<LoadingIcon>(std::move(frames), spinner.rate);
        icon->centrePivot();
        icon->touchable(false);
        container.scope().clock().add(*icon);
    }
    icon->at(place.x, place.y);
    // Other children may have been added since the icon was made, so it is brought to the front at
    // each call.
    icon->raise();
}

void removeLoadingMC(Node& container) {
    if (auto* icon = iconIn(container)) icon->dispose();
}
