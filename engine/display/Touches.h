// Follows each finger from its first touch until it is lifted, and notifies the nodes.
#pragma once

#include "engine/display/TapGuard.h"

#include <functional>
#include <vector>

class Touches {
public:
    static constexpr int deliberate = -1;  // the finger of `Stage::tap`, whose taps are never ignored

    // `begins` is called when a finger comes down, before the touched node is notified. It gets this node, or null if
    // there is none.
    Touches(Node& root, std::function<void(Node* target)> begins);

    TapGuard guard;

    // Adds an event of a finger, for `deliver`. Several moves of a finger in a row count as one.
    void add(int finger, Touch::Phase, Point at);
    void cancelAll();
    void deliver();  // notifies the nodes of the events that were added

    // The control that a touch of this node is meant for: the innermost node that listens to touches, or null. It stays
    // the same when pictures inside the control change.
    static Node* controlOf(Node* touched);

    bool touched(const Node&) const;
    void hover(Node* target);  // called with the node under the mouse, or null
    void claim(int finger, Node& by);
    void withdraw(const Node&, Gone);

    void treatAsNew(const Node& control);  // see `TapGuard`

private:
    struct Finger {
        int id;
        Node* target;
        Point at, begin;
        bool alone = false;  // claimed: only the target gets the events
        bool lost = false;   // to be cancelled when the present messages have been sent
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
    void begin(const Step&, std::vector<Message>&);
    void proceed(const Step&, std::vector<Message>&);
    void cancel(std::vector<Finger>::iterator, const Node* except = nullptr);
    void cancelWhere(Gone, const std::function<bool(const Finger&)>& wanted);
    bool isStillDue(const Message&);
    void send(const std::vector<Message>&, const Node* except = nullptr);

    Node& root;
    std::function<void(Node*)> begins;
    std::vector<Finger> fingers;
    std::vector<Step> steps;
    std::vector<Node*> hovered;  // the nodes under the mouse, from the root
    int sending = 0;
};
