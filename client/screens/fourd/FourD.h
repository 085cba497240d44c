// The 4D lottery. The lottery has no rounds, so this screen isn't an `AllGame`: it has a header of its own, and gets no
// news from the lobby.
#pragma once

#include "client/Screen.h"
#include "client/screens/fourd/FourDData.h"
#include "records/fourd/FourDSkin.h"

class PageStack;

namespace fourd {

class InputWayPicker;

class FourD : public Screen {
public:
    explicit FourD(const FourDSkin& skin) : skin(skin) {}
    ~FourD() override;

    void open() override;

private:
    void putHeader();
    void putUserPane();
    void putPages();
    void back();

    const FourDSkin& skin;
    FourDData data{scope()};
    InputWayPicker* picker = nullptr;
    Node* presenter = nullptr;  // the picture of a presenter, above the results on the home page
    Node* balls = nullptr;      // the picture above the bet form, in place of the presenter
    Scope::Hold presenterReturns;
    PageStack* pages = nullptr;
};

std::unique_ptr<Screen> screenOf(const FourDSkin&);

}  // namespace fourd
