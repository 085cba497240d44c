// Runs tweens, delayed calls and clips. `purge` stops all that run on this clock, and nothing else.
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
    class Call {  // stands for a delayed call, which may be over already
    public:
        void cancel();
        bool pending() const;
        void runNow();  // does nothing if the call has run or was cancelled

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

    explicit Clock(Scope&, Node* shownWith = nullptr);  // with a node: it stands still while that is off the stage
    ~Clock();
    Clock(const Clock&) = delete;
    Clock& operator=(const Clock&) = delete;

    // Calls the function every so many seconds, `times` times; 0: without end. Calls that are due in the same tick run
    // in the order in which they were asked for.
    Call after(double seconds, Fn, int times = 1);

    // After its delay the tween begins at the value that it finds. Only then does it end another tween of the same
    // property. A tween ends when its node is disposed.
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
