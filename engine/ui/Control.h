// The base of all controls: each has a look from the theme and a box of its own, and can be disabled.
#pragma once

#include "engine/display/Node.h"
#include "engine/motion/Signal.h"
#include "engine/ui/Skin.h"

#include <string>
#include <typeinfo>
#include <vector>

class Control : public Node {
public:
    // ---- look
    // A control is styled when it first comes on the stage, or at the first validate(). Styling overwrites changes that
    // were made to the look before, so call validate() first to override a style. A later call of addStyleName() or
    // themed() styles the control again.
    // All styles that the theme has for the control's names are applied, in the order in which the names were added.
    void addStyleName(std::string);
    const std::vector<std::string>& styleNames() const { return names; }
    void themed(bool);  // false: the theme isn't applied, and the control shows only the look that the code sets
    void validate();    // styles the control if it isn't styled yet, and lays it out
    void restyle();     // applies the styles again, after fonts or texts have changed

    // A disabled control takes no touches, and looks disabled. A control that is only untouchable keeps its look.
    bool enabled() const { return enabled_; }
    virtual void enabled(bool);

    // ---- box: the size that was set, otherwise the size that the contents need now, but at least the least size
    double width() const override;
    double height() const override;
    void width(double) override;
    void height(double) override;
    void autoSize();  // forgets the size that was set
    void leastSize(Size);

protected:
    Control() = default;

    // The class by which themes know the control; a subclass may keep the kind of its base.
    virtual const std::type_info& kind() const = 0;
    virtual void resetLook() = 0;  // restores the look that a new control has
    // Called if the theme has no style for the control: sets the parts of the look that are still missing.
    virtual void usePlainLook() {}
    // Called once, after the first styling: subclasses create further parts here.
    virtual void compose() {}
    // The size that the contents need. A side of `given` is below 0 if it wasn't set; texts may wrap to a given width.
    virtual Size measure(Size given) const = 0;
    Size box() const;                   // width and height in the control's own units
    Size given() const { return set; }  // the size that was set; below 0: not set
    bool isOwn(const Touch&) const;     // whether the touch began on this control, and not on another control inside it
    bool contains(const Touch&) const;  // whether the finger is within the touch area

    void build() final;
    Rect contents() const override;
    Rect touchArea() const override;  // at least as large as `leastTouch`
    virtual Size leastTouch() const { return {}; }

private:
    void applyStyles();
    void renewLook();

    std::vector<std::string> names;
    Size set{-1, -1}, least;
    bool themed_ = true, styled = false, enabled_ = true;
};
