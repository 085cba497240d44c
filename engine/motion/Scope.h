// Owns what a screen or a panel has under way: tweens and delayed calls, listeners, requests. Once it is closed, none
// of them calls back.
#pragma once

#include "engine/motion/Ticker.h"

#include <functional>
#include <memory>
#include <utility>

class Clock;

class Scope {
    struct State;

public:
    // Outlives the scope; `open` tells whoever holds it whether there is still somebody to call.
    struct Life {
        bool open = true;
    };

    Scope();
    explicit Scope(Scope& parent);  // closes with its parent
    ~Scope();
    Scope(const Scope&) = delete;
    Scope& operator=(const Scope&) = delete;

    // Ends all it holds, silently: no completion and no callback comes any more, and new work is dropped.
    void close();
    bool closed() const { return !life->open; }
    void renew();  // closes, then takes new work again, unless its parent is closed

    Clock& clock();  // runs the scope's tweens and delayed calls

    // A function that does nothing once the scope is closed.
    template <class F>
    auto guard(F f) const {
        return [life = life, f = std::move(f)](auto&&... arguments) mutable {
            if (life->open) f(std::forward<decltype(arguments)>(arguments)...);
        };
    }
    // A function that works a single time, whichever copy is called, and does nothing once the scope is closed.
    template <class F>
    auto once(F f) const {
        return guard([spent = std::make_shared<bool>(false), f = std::move(f)](auto&&... arguments) mutable {
            if (!std::exchange(*spent, true)) f(std::forward<decltype(arguments)>(arguments)...);
        });
    }

    // For what must end with the scope, such as a sound that plays or a transfer: calls the function when the scope
    // closes, or now if it is closed. Whoever drops the `Hold` before that has ended it himself, and the function isn't
    // called.
    using Hold = std::shared_ptr<Fn>;
    [[nodiscard]] Hold atClose(Fn);

    std::shared_ptr<const Life> lifeline() const { return life; }

    // By which a clock or a timer knows whether the scope takes new work. A `renew` ends all lifelines, but no tie.
    class Tie {
    public:
        explicit Tie(const Scope& scope) : state(scope.state) {}
        std::shared_ptr<const Life> lifeline() const;  // null: the scope is closed or gone

    private:
        std::weak_ptr<State> state;
    };

private:
    std::shared_ptr<Life> life = std::make_shared<Life>();
    std::shared_ptr<State> state;
};
