// Pages that slide in from the right, one upon the other, and out again. Those that aren't seen live on with all their
// state, without a parent.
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

    // Instead of sliding sideways, a page comes up from below over one that stands still, and goes down again.
    struct Covering {
        double height, seconds;
    };

    explicit PageStack(double width) : pageWidth(width) {}
    explicit PageStack(Covering covering) : covering(covering) {}

    Signal<> turned;   // as a slide begins
    Signal<> changed;  // after it

    // The first is the root, and is shown at once.
    template <class T>
    T& page(std::string id, std::unique_ptr<T> page) {
        T& added = *page;
        keep(std::move(id), std::move(page));
        return added;
    }

    // While it slides, no page takes touches, and these do nothing.
    void push(std::string_view id);  // one that isn't on the stack
    void pop();                      // never the root

    const std::string& activeId() const { return stack.back(); }  // from the start of its slide on
    bool sliding() const { return sliding_; }

private:
    struct Place {
        Node* page;
        std::unique_ptr<Node> kept;  // while it isn't seen
    };

    void keep(std::string id, std::unique_ptr<Node>);
    void slide(Place& out, double direction);

    const double pageWidth = 0;
    const std::optional<Covering> covering;
    std::map<std::string, Place, std::less<>> pages;
    std::vector<std::string> stack;
    bool sliding_ = false;
};
