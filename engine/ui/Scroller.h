// Shows a part of something larger. Players scroll by finger, scroll bar or mouse wheel. Add the nodes that should
// scroll to `content()`.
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
        Padding padding;  // between the edges and the content
    };

    explicit Scroller(Axis = Axis::down);
    ~Scroller() override;

    // Sent in each tick in which a drag, a glide, the wheel or scrollTo moves the content; not when new content limits
    // the position.
    Signal<> scrolled;
    Signal<> scrollEnded;  // sent when the scroller has come to rest

    Group& content();
    const Look& look() const;
    Look& look();
    Axis axis() const;
    void axis(Axis);
    void bar(Bar);
    void elastic(bool);       // whether the content can be dragged beyond its edges
    void stopAtPages(bool);   // whether it comes to rest only on whole pages
    void pageLength(double);  // 0: as long as the window; pages may be longer or shorter

    double position() const;  // from 0 to reach()
    void position(double);    // jumps there without sending `scrolled`
    double reach() const;
    int page() const;
    int nextPage() const;  // the page to which it is scrolling; at rest, the present page
    int pages() const;
    void scrollTo(int page, double seconds = 0.5);
    void scrollToPosition(double, double seconds = 0.5);
    void stop();

protected:
    const std::type_info& kind() const override { return typeid(Scroller); }
    void resetLook() override { look() = {}; }
    void usePlainLook() override;
    Size measure(Size given) const override;
    void layOut() override;
    void hidden() override;
    void touched(std::span<const Touch>) override;
    bool wheeled(int notches) override;
    virtual Size contentSize() const;
    virtual void moved() {}    // called whenever another part of the content is visible
    Rect visiblePart() const;  // the part of the content in the window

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
