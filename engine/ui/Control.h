// What all controls share: a look from the theme, a box of their own, and being enabled.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "engine/ui/Skin.h"

#include <string>
#include <typeinfo>
#include <vector>

class Control : public Node {
public:
    // ---- look. A control is styled once: when it first joins the stage or at validate(), whichever is first. Styles
    // overwrite what was set before; what is set afterwards stands. So whoever wants to override a style calls
    // validate() first. A control that gets a name or opts out after that is styled anew.
    void styleName(std::string);  // names add up; all that the theme knows apply in order, the latest last
    const std::vector<std::string>& styleNames() const { return names; }
    void themed(bool);  // false: nothing is styled, it shows what its creator gives it
    void validate();    // styles it, if that hasn't happened, and lays it out
    void restyle();     // styles it again, after fonts or words have changed

    // A disabled control takes no touches, and looks disabled. One that is only untouchable keeps its look.
    bool enabled() const { return enabled_; }
    virtual void enabled(bool);

    // ---- box: what was set, otherwise what the contents need now; never below the least size
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;
    void autoSize();  // forgets what was set
    void leastSize(Size);

protected:
    Control() = default;

    virtual const std::type_info& kind() const = 0;  // what themes know it as; subclasses are styled as their kind
    virtual void resetLook() = 0;                    // gives it the look that it was made with
    virtual void plain() {}                          // without any style: fills in what its creator left open
    virtual void compose() {}                        // once, when it is styled: a subclass builds further parts here
    // What the contents need. A side that is given is 0 or more; texts may wrap to a given width.
    virtual Size measure(Size given) const = 0;
    Size box() const;                   // width and height in own units
    Size given() const { return set; }  // what was set; a side below 0 wasn't
    bool mine(const Touch&) const;      // whether the touch is on this control, not on one inside it
    bool over(const Touch&) const;      // the finger is where it would reach this control

    void build() final;
    Rect contents() const override;
    Rect touchArea() const override;  // at least the size that plain fingers need, if the control asks for one
    virtual Size leastTouch() const { return {}; }

private:
    void applyStyles();
    void renewLook();

    std::vector<std::string> names;
    Size set{-1, -1}, least;
    bool themed_ = true, styled = false, enabled_ = true;
};
