/*
 * Moves pages on and off the stage with a slide. `push` and `pop` change `stack` first, then
 * `slide` adds the new top page and, when the tween ends, takes the old one back into its `Place`.
 * `sliding_` blocks both until then.
 */
#include "engine/ui/PageStack.h"

#include <algorithm>

void PageStack::keep(std::string id, std::unique_ptr<Node> page) {
    Place& place = pages[id] = {page.get(), std::move(page)};
    if (!stack.empty()) return;
    stack.push_back(std::move(id));
    add(std::move(place.kept));
}

void PageStack::push(std::string_view id) {
    if (sliding_ || !pages.contains(id) || std::ranges::count(stack, id) > 0) return;
    // The first page kept becomes the root, so a known id means the stack isn't empty. The
    // reference stays valid during the slide, as map entries don't move.
    Place& out = pages.at(activeId());
    stack.emplace_back(id);
    slide(out, -1);
}

void PageStack::pop() {
    if (sliding_ || stack.size() < 2) return;
    Place& out = pages.at(activeId());
    stack.pop_back();
    slide(out, 1);
}

void PageStack::slide(Place& out, double direction) {
    sliding_ = true;
    touchable(false);
    Node& in = add(std::move(pages.at(activeId()).kept));

    const auto done = [this, &out] {
        out.kept = out.page->take();
        sliding_ = false;
        touchable(true);
        changed();
    };
    if (covering) {
        const bool comes = direction < 0;
        Node& upper = comes ? in : *out.page;
        upper.raise();
        upper.y(comes ? covering->height : 0);
        scope().clock().tween(upper, covering->seconds, {{Property::y, comes ? 0 : covering->height}}, {.done = done});
    } else {
        // A push has direction -1: the new page goes from `pageWidth` to 0, the old one from 0 to
        // `-pageWidth`.
        in.x(-direction * pageWidth);
        scope().clock().tween(in, slideSeconds, {{Property::x, 0}});
        scope().clock().tween(*out.page, slideSeconds, {{Property::x, direction * pageWidth}}, {.done = done});
    }
    turning();
}
