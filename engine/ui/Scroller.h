// A window on something larger, moved by a finger, its bar or a mouse's wheel. Whatever stands in `content()` scrolls.
#pragma once

#include "engine/ui/Control.h"
#include "engine/ui/Group.h"

#include <memory>

class Scroller : public Control {
public:
    enum class Axis { across, down };
    enum class Bar { none, whileMoving, always };

    struct Look {
        Skin background, thumb;
        double leastThumb = 40;
        Padding padding;  // between the edges and what scrolls
    };

    explicit Scroller(Axis = Axis::down);
    ~Scroller() override;

    Signal<> scrolled;     // by drags, the wheel and scrollTo; clamping is silent
    Signal<> scrollEnded;  // it has come to rest

    Group& content();
    const Look& look() const;
    Look& look();
    Axis axis() const;
    void axis(Axis);
    void bar(Bar);
    void elastic(bool);       // whether it can be pulled beyond its edges
    void snaps(bool);         // comes to rest on whole pages only
    void pageLength(double);  // 0: the window's; pages may be longer or shorter than it

    double position() const;  // from 0 to reach()
    void position(double);    // at once, silently
    double reach() const;
    int page() const;
    int nextPage() const;  // the page that it scrolls to; at rest, the page where it stands
    int pages() const;
    void scrollTo(int page, double seconds = 0.5);
    void scrollToPosition(double, double seconds = 0.5);
    void stop();

protected:
    const std::type_info& kind() const override { return typeid(Scroller); }
    void resetLook() override { look() = {}; }
    void plain() override;
    Size measure(Size given) const override;
    void layOut() override;
    void hidden() override;
    void touched(std::span<const Touch>) override;
    bool wheeled(int notches) override;
    virtual Size contentSize() const;
    virtual void moved() {}  // what is seen has changed, for whatever reason
    Rect seen() const;       // the part of the content in the window

private:
    void place();
    void step();
    void begin(const Touch&);
    void move(const Touch&);
    void follow(double by);
    void end();

    struct State;
    std::unique_ptr<State> state;
};
