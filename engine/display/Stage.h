// The stage of 960 x 640 units: the root of the tree, its ticks and its touches. Works without a window, which is how
// tests and the tour play.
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
    Scope& scope();  // the application's
    Ticker& ticker();

    void tick();  // waits first for workers and the network, so that the result is always the same
    void run(int ticks);
    void runFor(double seconds);

    // ---- fingers and keys, in units of the stage; they act in the next tick
    void press(Point, int finger = 0);
    void move(Point, int finger = 0);
    void release(int finger = 0);
    void hover(Point);               // a mouse that isn't pressed
    void wheel(Point, int notches);  // of a mouse; down is positive
    void cancelTouches();            // the application lost its focus
    void key(KeyPress);
    Signal<const KeyPress&> keyPressed;  // while no node has the focus

    // From now on a touch is this node's alone; all others who know of it get `cancelled`. For a scroller that starts
    // to drag: the row beneath mustn't be entered.
    void claim(const Touch&, Node& by);

    // A complete tap by somebody who has looked first, only if a finger at the node's centre would reach it: shown,
    // touchable, covered by nothing.
    bool tap(Node&);
    bool reachable(Node&) const;
    Node* controlAt(Point) const;  // the innermost node there that listens to fingers, or null

    Node* focus() const;
    void focus(Node*);  // null: none
    Signal<Node*> focusChanged;
    void covered();  // something comes up over all that is shown: no finger and no key reaches that any more

    // What a repeated tap is meant for, the stage finds out by itself. Only the game knows that
    // - a control has appeared by itself where the player may be about to tap: it can't be touched for a moment;
    void shield(const Node&);
    // - a control now asks something else, though it is the same: a player who taps on must pause before it reacts.
    void treatAsNew(const Node& control);

    Signal<const std::string&> copied;  // to the clipboard

private:
    friend class Node;
    void layOut(Node&);
    void forgetLayOut(Node&);
    void withdraw(Node&, Gone);

    struct State;
    std::unique_ptr<State> state;
};
