// Runs tweens, delayed calls and clips. Purging it stops exactly those, nothing else.
#pragma once

#include "engine/geometry.h"
#include "engine/motion/Ease.h"
#include "engine/motion/Scope.h"

#include <initializer_list>
#include <variant>

class Node;
class Clip;

enum class Property { x, y, scaleX, scaleY, alpha, width, height, clipX, clipY, clipWidth, clipHeight };

enum class Tilt { rotation, skewX, skewY };

class To {
public:
    To(Property what, double value) : what(what), value(value) {}
    To(Tilt what, Angle to) : what(what), value(to.radians()) {}

private:
    friend class Clock;
    std::variant<Property, Tilt> what;
    double value;
};

struct TweenOptions {
    double delay = 0;
    Ease ease = quadOut;
    int repeat = 0;     // further passes; -1: without end
    bool back = false;  // every second pass runs backwards
    Fn update = {}, done = {};
};

class Clock {
    struct Item;
    struct CallItem;
    struct TweenItem;
    struct ClipItem;

public:
    class Call {  // refers to a delayed call, and may outlive it
    public:
        void cancel();
        bool pending() const;
        void runNow();  // nothing once it has fired or was cancelled

    private:
        friend class Clock;
        std::weak_ptr<Item> item;
    };
    class Tween {
    public:
        void cancel();  // the value stays where it is
        bool running() const;

    private:
        friend class Clock;
        std::weak_ptr<Item> item;
    };

    explicit Clock(Scope&, Node* shownWith = nullptr);  // with a node: runs only while that is on the stage
    ~Clock();
    Clock(const Clock&) = delete;
    Clock& operator=(const Clock&) = delete;

    // Calls due in the same tick run in the order in which they were made. Times 0: without end.
    Call after(double seconds, Fn, int times = 1);

    // The start value is read when the tween starts, after its delay; only then does it replace a running one of the
    // same property. It ends with its node.
    Tween tween(Node&, double seconds, std::initializer_list<To>, TweenOptions = {});
    Tween tween(double& number, double seconds, double to, TweenOptions = {});  // a field of the scope's owner
    // On a smooth curve through these places, an equal share of the way between any two.
    Tween tweenThrough(Node&, double seconds, std::initializer_list<Point>, TweenOptions = {});

    void add(Clip&);  // adding it again has no effect
    void remove(Clip&);

    void purge();  // tweens and calls end without `done`; clips freeze where they are
    void purgeCalls();
    void purgeTweens(const Node&);

private:
    Tween start(std::shared_ptr<TweenItem>);

    struct State;
    std::shared_ptr<State> state;
};
