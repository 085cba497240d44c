// A layer of pop-ups over a container. Pop-ups stay when the screen changes, and are removed when their owner closes.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Timer.h"

#include <functional>
#include <memory>

class Stage;

class PopUps : public Node {
public:
    PopUps();

    // Returns the layer above everything on the stage.
    static PopUps& of(Stage&);

    // Adds a layer above the present children of a container, which must be as large as the stage.
    static PopUps& addOver(Node& container);

    struct Options {
        bool modal = true;    // a veil beneath the pop-up takes all other touches
        bool centred = true;  // uses the pop-up's size when it is shown; it can be moved afterwards
    };

    // Shows a pop-up until it is taken away or its owner closes. A pop-up may also take or dispose itself.
    template <class T>
    T& show(std::unique_ptr<T> popUp, Scope& owner, Options options) {
        T& shown = *popUp;
        put(std::move(popUp), owner, options);
        return shown;
    }
    template <class T>
    T& show(std::unique_ptr<T> popUp, Scope& owner) {
        return show(std::move(popUp), owner, Options{});
    }
    std::unique_ptr<Node> take(Node& popUp);  // removes the pop-up with all its state, so that it can be shown again
    void centre(Node& popUp);
    bool empty() const;

    std::function<std::unique_ptr<Node>()> makeVeil;  // creates the veil; by default black and half transparent
    // Set while the device is held upright: pop-ups that are centred from then on are turned, with their left side
    // down.
    bool upright = false;

private:
    struct Entry;
    void put(std::unique_ptr<Node>, Scope& owner, Options);
    void tidy();  // removes the veils of pop-ups that were disposed or taken

    bool top = false;  // keeps this layer above nodes that are added later
    Timer watch;
};
