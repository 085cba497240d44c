// A layer of pop-ups over a container. They survive a change of screen; closing their owner removes them.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Timer.h"

#include <functional>
#include <memory>

class Stage;

class PopUps : public Node {
public:
    PopUps();

    // The layer above everything on the stage.
    static PopUps& of(Stage&);

    // A layer above what stands in a container of the stage's size.
    static PopUps& over(Node& container);

    struct Options {
        bool modal = true;    // a veil lies beneath it and takes all touches
        bool centred = true;  // by the size that it reports when it is shown; it can be moved afterwards
    };

    // Shows it until it is taken off or its owner closes. It may also take or dispose itself.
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
    std::unique_ptr<Node> take(Node& popUp);  // off the stage with all its state; it can be shown again
    void centre(Node& popUp);
    bool empty() const;

    std::function<std::unique_ptr<Node>()> veil;  // at first a black one, half transparent
    // The device is held upright: pop-ups that are centred from now on are turned, left side down.
    bool upright = false;

private:
    struct Entry;
    void put(std::unique_ptr<Node>, Scope& owner, Options);
    void tidy();  // drops the veils of pop-ups that have left by themselves

    bool top = false;  // stays above all that comes later
    Timer watch;
};
