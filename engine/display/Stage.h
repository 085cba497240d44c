// The stage of 960 x 640 units: the root of the tree, its ticks and its touches. Works without a window: so most
// tests play, and the tour if it takes no pictures.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "engine/motion/Ticker.h"

#include <memory>

class Stage {
public:
    static constexpr Size size{960, 640};

    Stage();
    ~Stage();
    Stage(const Stage&) = delete;
    Stage& operator=(const Stage&) = delete;

    Node& root();
    Scope& scope();  // lasts as long as the stage
    Ticker& ticker();

    // First waits for worker threads and the network, so that every run of a test has the same result.
    void tick(bool drawn = true);  // as `Ticker::tick`
    void runTicks(int ticks);
    void runFor(double seconds);

    // ---- fingers and keys, in units of the stage; they act in the next tick
    void press(Point, int finger = 0);
    void move(Point, int finger = 0);
    void release(int finger = 0);
    void hover(Point);                   // the mouse moves without being pressed
    void turnWheel(Point, int notches);  // the mouse's wheel turns; positive `notches` turn down
    void cancelTouches();                // called when the application loses its focus
    void pressKey(KeyPress);
    Signal<const KeyPress&> keyPressed;  // sent while no node has the focus

    // From now on, only `by` gets the events of this touch. All other nodes that got them get `cancelled`. For example,
    // a scroller claims the touch when a drag begins, so that the row under the finger isn't tapped.
    void claim(const Touch&, Node& by);

    // Taps the middle of the node, as a player would who has looked at it first. Returns false if a finger couldn't
    // reach the node there: if it is hidden, covered or not touchable.
    bool tap(Node&);
    bool reachable(Node&) const;
    bool touched(const Node&) const;  // whether a finger has come down on the node and isn't lifted yet
    Node* controlAt(Point) const;     // the innermost node there that listens to touches, or null

    Node* focus() const;
    void focus(Node*);  // null: no node has the focus
    Signal<Node*> focusChanged;
    void cancelInput();  // called when something covers the whole stage: cancels all touches, and ends the focus

    // The stage finds out by itself whom a repeated tap is meant for. Only the game knows two things. First: a control
    // appears by itself where the player may be about to tap for the first time. `shield` makes this place untouchable
    // for a moment.
    void shield(const Node&, double seconds = reactionTime);
    // Second: a control now asks something else though it was never switched off, as the player's tiles do in his next
    // turn. This doesn't concern harmless parts of it.
    void treatAsNew(const Node& control);

    Signal<const std::string&> copied;  // sent with a text that the clipboard should get

private:
    friend class Node;
    void layOut(Node&);
    void forgetLayOut(Node&);
    void withdraw(Node&, Gone);

    struct State;
    std::unique_ptr<State> state;
};
