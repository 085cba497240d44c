// A pop-up that drops in from above, swings into its place in the middle, and leaves upwards.
#pragma once

#include "engine/display/Node.h"
#include "records/skins/AccountSkins.h"

class Image;

class DroppingPopUp : public Node {
public:
    template <class Kind, class... Arguments>
    static void open(Node& opener, Arguments&&... arguments) {
        show(opener, std::make_unique<Kind>(std::forward<Arguments>(arguments)...));
    }

protected:
    enum class Veil { beneath, none };

    explicit DroppingPopUp(Extent size, Veil veil = Veil::beneath) : extent(size), veil(veil) {}

    Image& putPage(const FullPageSkin&, const Picture& title);  // for pop-ups that fill the stage; returns the title
    void leave();

private:
    static void show(Node& opener, std::unique_ptr<DroppingPopUp>);
    void drop();
    void slide(double to, double seconds, Ease, Fn done = {});

    const Extent extent;
    const Veil veil;
    // True if the device was held upright when the pop-up opened. Then the pop-up is turned, and drops along the x
    // axis.
    bool deviceUpright = false;
};
