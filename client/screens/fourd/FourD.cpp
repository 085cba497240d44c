/*
 * Opens the lottery in two steps: background, header and loading sign at once, the pages only when
 * the data reports `started`. From then on, the page stack decides what the header shows: the
 * presenter on the home page, the input picker and the drum above the bet form. The back button
 * leaves the bet form first and the lottery second.
 */
#include "client/screens/fourd/FourD.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/screens/fourd/BetPage.h"
#include "client/screens/fourd/HomePage.h"
#include "client/screens/fourd/InputWayPicker.h"
#include "client/widget/gameSetting.h"
#include "client/widget/messages.h"
#include "client/widget/popUp.h"
#include "engine/device/Device.h"
#include "engine/ui/PageStack.h"

namespace fourd {

namespace {

constexpr double headerHeight = topBanner.size.height, headerGap = 18, headerRight = 30;

}  // namespace

std::unique_ptr<Screen> screenOf(const FourDSkin& skin) { return std::make_unique<FourD>(skin); }

FourD::~FourD() { assets.fourD_AssetsManager.purge(); }

void FourD::open() {
    put(*this, Placed{background}).touchable(true);
    putHeader();
    createLoadingMc(*this, Spot{background.size.width / 2, background.size.height / 2});
    data.started.connect(scope(), [this] {
        // The picker was made with the header, before the reply had set `inputType`.
        picker->update();
        removeLoadingMC(*this);
        putPages();
        // The player may have topped up in the browser, and the lobby doesn't bring its balance to the lottery.
        device::activated.connect(scope(), [this] { data.requestBalance(); });
    });
    // Comes last, because the handler of `started` uses the picker and the loading sign. If the
    // reply can't be used, the sign stays and `pages` remains null.
    data.init();
}

void FourD::putHeader() {
    const auto centred = [](double x, Extent size) {
        return Area{x, (headerHeight - size.height) / 2, size.width, size.height};
    };
    put(*this, Placed{topBanner});
    presenter = &put(*this, Placed{host, {(background.size.width - host.size.width) / 2, 0}});
    presenter->touchable(false);
    putUserPane();
    picker = &make<InputWayPicker>(data, skin.ways,
                                   centred(skin.headerLeft + profile.size.width + headerGap, {220, headerHeight - 20}));
    picker->visible(false);

    const Extent settingSize = style::setting.up.size, backSize = style::btn1.up.size;
    const double settingLeft = topBanner.size.width - headerRight - settingSize.width;
    const double backLeft = settingLeft - headerGap - backSize.width, pickerRight = picker->x() + picker->width();
    // Centres the drum in the gap between the picker and the back button, so it moves with the
    // skin's `headerLeft`.
    balls = &put(*this, Placed{drum, {(pickerRight + backLeft - drum.size.width) / 2, 0}});
    balls->visible(false);
    putButton(*this, style::btn1, translate("back"), centred(backLeft, backSize), [this] { back(); });
    putButton(*this, style::setting, "", centred(settingLeft, settingSize),
              [this] { gameSetting::open(*this, nullptr, false); });
}

void FourD::putUserPane() {
    constexpr double margin = 12;
    auto& pane = make<Node>();
    pane.at(skin.headerLeft, (headerHeight - profile.size.height) / 2);
    put(pane, Placed{profile});
    put(pane, Placed{coinBar, skin.coinBar});
    put(pane, Placed{coinIcon, skin.coinIcon});
    // The text starts 24 after the left edge of the bar and ends 12 before its right edge, since
    // 24 + (width - 36) = width - 12.
    auto& balance = pane.make<Cell>(
        Style{.size = 24, .side = Side::Right},
        Area{skin.coinBar.x + 2 * margin, skin.coinBar.y, coinBar.size.width - 3 * margin, coinBar.size.height},
        moneyDisplay(global.credit));
    data.balanceChanged.connect(scope(), [&balance] { balance.show(moneyDisplay(global.credit)); });
}

void FourD::putPages() {
    pages = &make<PageStack>(pageSize.width);
    pages->y(headerHeight);
    auto& home = pages->addPage("HomePage", std::make_unique<HomePage>(data));
    auto& form = pages->addPage("BetPage", std::make_unique<BetPage>(data));
    home.betTapped.connect(scope(), [this] { pages->push("BetPage"); });
    home.betsOpened.connect(scope(), [this](Node& window) {  // the presenter would stick out above the window
        presenter->visible(false);
        presenterReturns = window.scope().atClose([this] { presenter->visible(true); });
    });
    picker->changed.connect(scope(), [&form] { form.wayChanged(); });
    // The header follows the active page and not the button that was tapped, so it's also right
    // after `pop`.
    pages->changed.connect(scope(), [this] {
        const bool atHome = pages->activeId() == "HomePage";
        picker->visible(!atHome);
        balls->visible(!atHome);
        presenter->visible(atHome);
    });
}

void FourD::back() {
    // `pages` is null until the start has succeeded; until then the button leads straight to the
    // lobby. During a slide it also goes back a page.
    if (pages && (pages->activeId() == "BetPage" || pages->sliding())) return pages->pop();
    // The text is made before `backToLobby`, which may end this screen and its data with it. After
    // that call no member may be used.
    const std::string warning = data.cashier.waits() || data.cashier.unsure() ? translate("nottold") : "";
    backToLobby();
    if (!warning.empty()) showMessage(langTranslate("systemmsg"), warning);
}

}  // namespace fourd
