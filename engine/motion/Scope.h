// Owns everything that a screen or a panel has started: tweens, delayed calls, listeners, requests. Once the scope is
// closed, none of them calls back.
#pragma once

#include "engine/motion/Ticker.h"

#include <functional>
#include <memory>
#include <utility>

class Clock;

class Scope {
    struct State;

public:
    // Whether the scope is still open, for code that may outlive the scope and then must not call back.
    struct Life {
        bool open = true;
    };

    Scope();
    explicit Scope(Scope& parent);  // closes when its parent closes
    ~Scope();
    Scope(const Scope&) = delete;
    Scope& operator=(const Scope&) = delete;

    // Ends everything that the scope owns, without calling back, and ignores new work.
    void close();
    bool closed() const { return !life->open; }
    void renew();  // closes the scope, then opens it again for new work, unless its parent is closed

    Clock& clock();  // runs the scope's tweens and delayed calls

    // Wraps a function so that calling it does nothing once the scope is closed.
    template <class F>
    auto guard(F f) const {
        return [life = life, f = std::move(f)](auto&&... arguments) mutable {
            if (life->open) f(std::forward<decltype(arguments)>(arguments)...);
        };
    }
    // Like `guard`, but only the first call has an effect, also if the function was copied.
    template <class F>
    auto once(F f) const {
        return guard([spent = std::make_shared<bool>(false), f = std::move(f)](auto&&... arguments) mutable {
            if (!std::exchange(*spent, true)) f(std::forward<decltype(arguments)>(arguments)...);
        });
    }

    // Calls the function when the scope closes, or at once if it is closed already. It serves to end things with the
    // scope, such as a sound or a transfer. If the returned `Hold` is dropped before, the function isn't called.
    using Hold = std::shared_ptr<Fn>;
    [[nodiscard]] Hold atClose(Fn);

    std::shared_ptr<const Life> lifeline() const { return life; }

    // Lets a clock or a timer ask at any time whether the scope takes new work. Unlike a lifeline, a tie still works
    // after `renew`.
    class Tie {
    public:
        explicit Tie(const Scope& scope) : state(scope.state) {}
        std::shared_ptr<const Life> lifeline() const;  // null if the scope is closed or destroyed

    private:
        std::weak_ptr<State> state;
    };

private:
    std::shared_ptr<Life> life = std::make_shared<Life>();
    std::shared_ptr<State> state;
};
