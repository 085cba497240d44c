/*
 * Builds the pop-up's controls and keeps them equal to the state of a WalletTransfer. A control
 * doesn't change the display itself: it calls a function of the transfer, whose `changed` signal
 * runs show(), and show() reads the whole state again and sets the controls. While it does so,
 * `settingControls` keeps the pickers and the slider from reporting these values as choices of the
 * player. build() must create the controls before it connects the signal, because show() uses them
 * without checking for null.
 */
#include "client/widget/wallet/WalletWindow.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/parameters/lobbyInfo.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "records/skins/walletCoins.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {

constexpr Area sourcePicker{27, 86, 236, 48};
// This is 27 + 236 + 132 = 395, which leaves a gap of 132 between the two pickers.
constexpr double targetLeft = sourcePicker.x + sourcePicker.width + 132;
constexpr Extent sliderSize{380, 42};
constexpr double headHeight = 32;

// A row in the list from which the player picks a wallet: its coin, title and amounts.
class WalletItemRenderer : public Picker::ItemRow {
public:
    WalletItemRenderer(WalletTransfer& transfer, const WalletSkin& skin)
        : transfer(transfer), amounts(make<WalletItem>(skin, WalletItem::Form::row)), title(skin.coins ? 250 : 200) {
        // The row listens to the transfer itself, because WalletWindow::show() hands over new
        // items only when the wallets' names change. New balances alone would otherwise not reach
        // an open list.
        transfer.changed.connect(scope(), [this] { showAmounts(); });
    }

protected:
    void show(const std::shared_ptr<Picker::Item>& item) override {
        name = item->id;
        label(item->text);
        // The measured width belongs to the title that the row showed before.
        titleSize.forget();
        if (item->icon) {
            auto coin = std::make_unique<Image>(item->icon);
            coin->size(40, 40);
            icon(std::move(coin));
        }
        showAmounts();
    }

    // Of the 20, 10 lie to the right of the amounts, as layOut() places them, and 10 separate them
    // from the title's column.
    Size measure(Size) const override { return {title + amounts.width() + 20, 54}; }

    void layOut() override {
        // The alignment also marks a row that has its style, so this block runs once. `usual` must
        // be taken here, before the label is first shrunk, since the fitting below starts from the
        // full size.
        if (std::as_const(*this).look().alignAcross != Align::start) {
            look().alignAcross = Align::start;
            look().padding = Padding::sides(2, 10);
            look().gap = 5;
            look().label.wrap = false;
            usual = look().label;
        }
        // A long title gets smaller, so that it ends before the amounts.
        const double room = title - (icon() ? 50 : 5);
        // If a title is 250 wide and has room for 200, its size is multiplied by 0.8; one that
        // fits keeps its size. Measuring with `usual` gives the same result however often the row
        // is laid out. The lower bound of 1 prevents a division by zero for an empty title.
        const double fitting = usual.size * std::min(1., room / std::max(1., titleSize.of(label(), usual).width));
        if (std::as_const(*this).look().label.size != fitting) look().label.size = fitting;
        ItemRow::layOut();
        amounts.at(box().width - amounts.width() - 10, (box().height - amounts.height()) / 2);
    }

private:
    void showAmounts() { amounts.updateValues(transfer.known(transfer.find(name))); }

    WalletTransfer& transfer;
    WalletItem& amounts;
    const double title;  // the width of coin and title
    TextStyle usual;
    TextSize titleSize;
    std::string name;
};

// Adds the row with the captions above the amounts in the list.
void putHeads(Node& head, double width, const WalletSkin& skin) {
    put(head, WalletArt{}.trackBefore, {0, 0, width, headHeight});
    // The captions end 10 before the right edge, just as the amounts in the rows do. With a width
    // of 500 and boxes of 90, the first caption starts at 500 - 185 - 10 = 305 and the second at
    // 400.
    const double box = skin.art.amountFrame.size.width, left = width - (skin.rolling ? 2 * box + 5 : box) - 10;
    const auto name = [&](std::string_view key, double x) {
        shrinkToBox(put(head, Caption{key, {x, 0, box, headHeight}, fontSize(20, 0), 0xffffff, Side::Centre}));
    };
    name("balance", left);
    if (skin.rolling) name("rolling", left + box + 5);
}

// Makes the title so small that it fits on one line beside its coin, in any language.
void fitTitle(Picker& picker, const std::string& title, bool withCoin) {
    Button::Look& look = picker.button().look();
    look.gap = 4;
    look.label.wrap = false;
    // Starts again from the full size, because a longer title may have made it smaller before.
    look.label.size = fontSize(22, 1, 2).in(global.lang);
    if (!withCoin) look.padding.left = 16;
    const double room = sourcePicker.width - (withCoin ? 98 : 54);
    shrinkToWidth(look.label, title, room);
}

Caption walletCaption(std::string_view key, Area at, int points) {
    return {key, at, fontSize(points, 1, 2), 0xffffff, Side::Centre};
}

}  // namespace

WalletWindow::WalletWindow(WalletTransfer& transfer, const WalletSkin& skin) : transfer(transfer), skin(skin) {}

void WalletWindow::build() {
    const auto [wide, high] = skin.size;
    put(*this, popUpFrame(), {0, 0, wide, high});
    for (const Placed& picture : {skin.titleBand, skin.transferIcon, skin.amountBand})
        if (picture.picture) put(*this, picture);
    put(*this, walletCaption("wallet", {0, 16, wide, 54}, 28));
    // The `::` selects the free function instead of the member with the same name. A skin without
    // its own close button gets the common one, but the skin sets the place in both cases.
    closeBtn = &::putButton(
        *this, copyWith(skin.art.close ? skin.art.close : closeButton(), [&](auto& close) { close.at = skin.closeAt; }),
        [this] { dispose(); });

    // source() and target() also exist as getters. The type of putPicker's parameter selects the
    // versions that take a name.
    fromPL = &putPicker(sourcePicker.x, &WalletTransfer::source);
    toPL = &putPicker(targetLeft, &WalletTransfer::target);
    fromItem = &putDetails(sourcePicker.x);
    toItem = &putDetails(targetLeft);
    reverseBtn = &putButton(skin.art.exchange, {(wide - skin.art.exchange.up.size.width) / 2, sourcePicker.y - 6},
                            [this] { transfer.swap(); });
    putAmount();

    // A signal sent before this connection is lost, so show() is also called directly at the end.
    transfer.changed.connect(scope(), [this] { show(); });
    // lobbyInfo keeps this function after the pop-up has closed, so it is bound to the window's
    // scope.
    lobbyInfo.renewWallets = scope().guard([this] { transfer.renew(); });
    show();
}

PictureButton& WalletWindow::putButton(TouchPictures pictures, Spot at, Fn does) {
    pictures.at = at;
    PictureButton& button = put(*this, pictures);
    button.tapped.connect(scope(), [does = std::move(does)] {
        clickSound();
        does();
    });
    return button;
}

// Adds a button that repeats its step while it is held down. Releasing it then adds no further step.
PictureButton& WalletWindow::putStepButton(TouchPictures pictures, Spot at, Fn step) {
    // A period of 0 means that holding the button doesn't repeat, and a plain button is enough.
    const int period = skin.rules.holdTicks;
    if (period == 0) return putButton(pictures, at, std::move(step));
    pictures.at = at;
    pictures.mayEndOutside = true;
    PictureButton& button = put(*this, pictures);
    // Both functions below keep a reference to this entry. A deque leaves its entries in place
    // when another is added at the end, which a vector wouldn't guarantee.
    ButtonRepeat& repeat = repeats.emplace_back();
    button.tapped.connect(scope(), [&repeat, period, step] {
        // Takes the count and resets it for the next press. With a period of 10, a release at 7
        // ticks makes one step, while a release at 25 adds none to those made at 10 and 20.
        if (std::exchange(repeat.ticks, 0) < period) step();
    });
    repeat.timer.emplace(scope(), everyTick, 0, [&repeat, &button, period, step] {
        repeat.ticks = button.pressed() ? repeat.ticks + 1 : 0;
        // The check for 0 matters, since 0 is also a multiple of the period: a button that nobody
        // presses would otherwise step at every tick.
        if (repeat.ticks > 0 && repeat.ticks % period == 0) step();
    });
    repeat.timer->start();
    return button;
}

Picker& WalletWindow::putPicker(double left, void (WalletTransfer::*choose)(std::string_view)) {
    auto& picker = make<Picker>();
    picker.makeRowsWith([this] { return std::make_unique<WalletItemRenderer>(transfer, skin); });
    picker.look().iconSide = sourcePicker.height - 10;
    picker.look().iconGap = 5;
    picker.look().veils = true;
    picker.look().headHeight = headHeight;
    picker.look().head = [this](Node& head, double width) { putHeads(head, width, skin); };
    picker.size(sourcePicker.width, sourcePicker.height);
    picker.at(left, sourcePicker.y);
    picker.opened.connect(scope(), clickSound);
    picker.closed.connect(scope(), clickSound);
    picker.changed.connect(scope(), [this, &picker, choose] {
        // Without the check, a selection made by show() could come back as a choice, and choosing
        // a wallet sets the amount to 0.
        if (!settingControls) (transfer.*choose)(picker.items()[std::size_t(picker.selected())].id);
    });
    return picker;
}

WalletItem& WalletWindow::putDetails(double left) {
    auto& details = make<WalletItem>(skin, WalletItem::Form::detail);
    details.at(left + (sourcePicker.width - skin.art.amountFrame.size.width) / 2,
               sourcePicker.y + sourcePicker.height + 4);
    return details;
}

void WalletWindow::putAmount() {
    const double wide = skin.size.width, top = skin.amountTop, sliderTop = top + 80;
    put(*this, walletCaption("transferamt", {0, top, wide, 36}, 25));
    txtTransfer = &put(*this, Caption{{}, {0, top + 38, wide, 36}, {23}, 0xffe14a, Side::Centre, "chineseFont"});

    const auto [side, high] = skin.art.less.up.size;
    // The buttons adjoin the slider's ends. With a window 660 wide and buttons of 50, `left` is
    // 140 - 50 = 90 and `right` is 660 - 90 - 50 = 520, where the slider ends.
    const double left = (wide - sliderSize.width) / 2 - side, right = wide - left - side;
    const double buttonTop = sliderTop + (sliderSize.height - high) / 2;
    // The captions reach 25 beyond the button on both sides and shrink if a translation is still
    // too long.
    shrinkToBox(put(*this, walletCaption("min", {left - 25, top + 38, side + 50, 36}, 25)));
    shrinkToBox(put(*this, walletCaption("max", {right - 25, top + 38, side + 50, 36}, 25)));
    leftBtn = &putStepButton(skin.art.less, {left, buttonTop}, [this] { transfer.less(); });
    rightBtn = &putStepButton(skin.art.more, {right, buttonTop}, [this] { transfer.more(); });
    putSlider(sliderTop);

    okBtn = &make<Button>(langTranslate("confirm"));
    if (const TouchPictures& own = skin.art.confirm; own.up) {
        okBtn->validate();
        okBtn->look().up = skinOf(own.up);
        // The pressed and the disabled button share one picture, which takes everything but its
        // key from the normal one.
        okBtn->look().down = okBtn->look().disabled =
            skinOf(copyWith(own.up, [&](auto& pressed) { pressed.key = own.down; }));
    }
    okBtn->size(230, 70);
    okBtn->at((wide - 230) / 2, sliderTop + sliderSize.height + skin.confirmGap);
    okBtn->tapped.connect(scope(), [this] {
        clickSound();
        transfer.confirm();
        // A thumb that stays on the slider has chosen this amount. It mustn't choose another for a second tap here.
        stage()->cancelInput();
    });
}

void WalletWindow::putSlider(double top) {
    transferSL = &make<Slider>();
    transferSL->themed(false);
    // The thumb stays empty here because show() sets it, depending on whether there is an amount
    // to show.
    transferSL->look() = {.before = skinOf(skin.art.trackBefore),
                          .after = skinOf(skin.art.trackAfter),
                          .thumb = {},
                          .thumbDown = {},
                          .pressedScale = 1.1,
                          .overhang = 10,
                          .leastTouch = {skin.art.thumb.size.height, skin.art.thumb.size.height}};
    transferSL->size(sliderSize.width, sliderSize.height);
    transferSL->at((skin.size.width - sliderSize.width) / 2, top);
    transferSL->changed.connect(scope(), [this] {
        // The slider counts in doubles and money in whole units. The transfer then applies its own
        // rounding and limits, and show() moves the slider to the result.
        if (!settingControls) transfer.amount(std::llround(transferSL->value()));
    });
}

void WalletWindow::show() {
    // The flag must be cleared at the end of this function. An early return in between would leave
    // the pickers and the slider without effect.
    settingControls = true;
    const Money amount = transfer.amount();
    show(*fromPL, transfer.wallets(), transfer.source());
    show(*toPL, transfer.targets(), transfer.target());
    // The two sides get the same amount with opposite signs: for 300, the source gets -300 and the
    // target 300.
    fromItem->updateValues(transfer.known(transfer.source()), -amount);
    toItem->updateValues(transfer.known(transfer.target()), amount);
    txtTransfer->text(shownMoney(amount));

    const bool adjustable = transfer.adjustable();
    // The range comes before the value, so that the amount meets the limits that belong to it. An
    // amount of 1050 wouldn't fit a range that still ends at 0.
    transferSL->range(0, double(transfer.maximum()), double(transfer.step()));
    transferSL->value(double(amount));
    transferSL->enabled(adjustable);
    transferSL->alpha(adjustable ? 1 : 0.8);
    // Without an amount the slider has no thumb, and its whole track looks empty.
    const bool parted = adjustable || amount > 0;
    transferSL->look().thumb = parted ? skinOf(skin.art.thumb) : Skin{};
    transferSL->look().before = skinOf(parted ? skin.art.trackBefore : skin.art.trackAfter);
    for (PictureButton* arrow : {leftBtn, rightBtn}) {
        arrow->touchable(adjustable);
        arrow->alpha(adjustable ? 1 : 0.5);
    }
    reverseBtn->enabled(transfer.swappable());
    // After a transfer without a reply, the pickers and the swap are locked, but ready() is true.
    // This button then stays enabled, so that the player can send the same request again.
    okBtn->enabled(transfer.ready());
    allow(*okBtn, transfer.ready());

    if (transfer.waiting())
        createLoadingMc(*this, Spot{skin.size.width / 2, skin.size.height / 2});
    else
        removeLoadingMC(*this);
    settingControls = false;
}

void WalletWindow::show(Picker& picker, const std::vector<Wallet>& wallets, const Wallet* chosen) {
    // Only names and their order are compared, so new balances don't replace the items of a list
    // that the player may have open.
    if (!std::ranges::equal(picker.items(), wallets, {}, &Picker::Item::id, &Wallet::name)) {
        std::vector<Picker::Item> items;
        for (const Wallet& wallet : wallets)
            items.push_back({wallet.title, skin.coins ? texture(walletCoin(wallet.name)) : Texture{}, wallet.name});
        picker.items(std::move(items));
    }
    if (chosen) {
        // Searches by name because `wallets` may be a copy, as targets() returns one, in which the
        // pointer `chosen` has no place. The chosen wallet must be in the list, or the index would
        // lie past its end.
        picker.select(int(std::ranges::find(wallets, chosen->name, &Wallet::name) - wallets.begin()));
        fitTitle(picker, chosen->title, skin.coins);
    }
    picker.enabled(!transfer.locked() && chosen);
    allow(picker, picker.enabled());
    // Closes a list that was open when the lock began, so that nothing can be picked from it any
    // more.
    if (!picker.enabled()) picker.close();
}
