// A stack of pages that slide in from the right, and out again. Pages that aren't visible are off the stage, and keep
// all their state.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

class PageStack : public Node {
public:
    static constexpr double slideSeconds = 0.4;

    // Makes pages come up from below and cover the page before, instead of sliding sideways.
    struct Covering {
        double height, seconds;
    };

    explicit PageStack(double width) : pageWidth(width) {}
    explicit PageStack(Covering covering) : covering(covering) {}

    Signal<> turning;  // sent when a slide begins
    Signal<> changed;  // sent when a slide has ended

    // Adds a page. The first one is the root, and is shown at once.
    template <class T>
    T& addPage(std::string id, std::unique_ptr<T> page) {
        T& added = *page;
        keep(std::move(id), std::move(page));
        return added;
    }

    // During a slide, no page takes touches, and `push` and `pop` have no effect.
    void push(std::string_view id);  // no effect if the page is on the stack already
    void pop();                      // no effect if only the root is left

    const std::string& activeId() const { return stack.back(); }  // the top page, from the start of its slide on
    bool sliding() const { return sliding_; }

private:
    struct Place {
        Node* page;
        std::unique_ptr<Node> kept;  // owns the page while it isn't visible
    };

    void keep(std::string id, std::unique_ptr<Node>);
    void slide(Place& out, double direction);

    const double pageWidth = 0;
    const std::optional<Covering> covering;
    std::map<std::string, Place, std::less<>> pages;
    std::vector<std::string> stack;
    bool sliding_ = false;
};
