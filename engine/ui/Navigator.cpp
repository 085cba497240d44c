#include "engine/ui/Navigator.h"

#include <algorithm>

bool Navigator::add(std::string id, std::unique_ptr<Node> screen) {
    if (has(id)) return false;
    if (id == shown_) keepShown();  // the shown screen has disposed itself
    Node* added = screen.get();
    screens.emplace(std::move(id), Place{added, std::move(screen)});
    return true;
}

bool Navigator::has(std::string_view id) const { return screen(id); }

Node* Navigator::screen(std::string_view id) const {
    const auto found = screens.find(id);
    if (found == screens.end()) return nullptr;
    // A shown screen may have disposed itself: then its id is free again.
    const auto& place = found->second;
    const bool lives = place.kept || std::ranges::count(children(), place.screen, &std::unique_ptr<Node>::get);
    return lives ? place.screen : nullptr;
}

// Takes the shown screen off the stage, and keeps it.
void Navigator::keepShown() {
    const auto found = screens.find(shown_);
    shown_.clear();
    if (found == screens.end()) return;
    if (screen(found->first))
        found->second.kept = found->second.screen->take();
    else
        screens.erase(found);
}

void Navigator::show(std::string_view id) {
    const auto found = screens.find(id);
    if (found == screens.end() || id == shown_) return;
    keepShown();
    shown_ = id;
    Node::add(std::move(found->second.kept));
}

std::unique_ptr<Node> Navigator::take(std::string_view id) {
    if (id == shown_) keepShown();
    const auto found = screens.find(id);
    if (found == screens.end()) return nullptr;
    auto screen = std::move(found->second.kept);
    screens.erase(found);
    return screen;
}

void Navigator::remove(std::string_view id) {
    // The screen may be the caller, so it must live until the end of the tick. `dispose` does that, but only for a node
    // with a parent.
    if (auto screen = take(id)) {
        Node shelf;
        shelf.add(std::move(screen)).dispose();
    }
}
