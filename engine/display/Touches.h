// Follows each finger from its first touch until it is lifted, and notifies the nodes. Ignores taps that the player
// can't have meant for the control that lies there.
#pragma once

#include "engine/display/Touch.h"

#include <cstdint>
#include <functional>
#include <vector>

class Touches {
public:
    static constexpr int deliberate = -1;    // the finger of `Stage::tap`, whose taps are never ignored
    static constexpr double reaction = 0.3;  // the seconds that a player needs to react to a change on the screen

    // `begins` is called when a finger comes down, before the touched node is notified. It gets this node, or null if
    // there is none.
    Touches(Node& root, std::function<void(Node* target)> begins);

    // Adds an event of a finger, for `deliver`. Several moves of a finger in a row count as one.
    void add(int finger, Touch::Phase, Point at);
    void cancelAll();
    void deliver();  // notifies the nodes of the events that were added

    // The control that a touch of this node is meant for: the innermost node that listens to touches, or null. It stays
    // the same when pictures inside the control change.
    static Node* controlOf(Node* touched);

    void hover(Node* target);  // called with the node under the mouse, or null
    void claim(int finger, Node& by);
    void withdraw(const Node&, Gone);

    void shield(const Rect& place, double seconds);  // for so long nothing there can be touched
    bool shielded(Point) const;
    void treatAsNew(const Node& control);  // treats the control as if it had just appeared by itself

    void noteWhatLiesBeneath();  // called in every tick: finds the controls where the player has tapped last

private:
    struct Finger {
        int id;
        Node* target;
        Point at, begin;
        bool alone = false;  // claimed: only the target gets the events
        bool lost = false;   // to be cancelled when the present messages have been sent
    };
    // A run of taps in one place, and the control that lies there now.
    struct Run {
        // The control that got the taps. Null if there was none, or if it was removed or has got another meaning since.
        const Node* control;
        Point at;             // of the latest tap that wasn't ignored
        Rect area;            // of `control` at that time
        int taps;             // that weren't ignored, since the last pause
        std::int64_t tapped;  // when a finger was last there, even if its tap was ignored
        const Node* beneath;  // the control that lies there now
        std::int64_t beneathSince;
        bool looked;  // whether the player had paused when that control appeared

        bool goesOnAt(Point) const;  // whether a tap there is one more of this run
    };
    struct Shield {
        Rect place;
        std::int64_t until;
    };
    struct Step {
        int finger;
        Touch::Phase phase;
        Point at;
    };
    struct Message {
        Touch touch;
        std::vector<Node*> route;  // from the root to the target
    };

    std::vector<Finger>::iterator find(int id);
    void noteWhatLiesBeneath(Run&);
    void noteChange(Run&);
    std::int64_t sinceLastTap() const;
    bool isUnintended(Point at);
    void beginRun(Node* touched, Point at);
    void noteLifted(const Finger&);  // a finger that has touched only one place has tapped there
    void begin(const Step&, std::vector<Message>&);
    void proceed(const Step&, std::vector<Message>&);
    void cancel(std::vector<Finger>::iterator, const Node* except = nullptr);
    void cancelOn(const Node&, Gone);
    bool holds(const Message&);
    void send(const std::vector<Message>&, const Node* except = nullptr);

    Node& root;
    std::function<void(Node*)> begins;
    std::vector<Finger> fingers;
    std::vector<Run> runs;  // the latest first; two, since a player may tap on with both thumbs by turns
    std::vector<Shield> shields;
    std::vector<Step> steps;
    std::vector<Node*> hovered;  // the nodes under the mouse, from the root
    int sending = 0;
};
