#include "client/screens/fourd/BetPage.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/screens/fourd/BetHistoryWindow.h"
#include "client/screens/fourd/HomePage.h"
#include "client/widget/messages.h"
#include "client/widget/popUp.h"
#include "engine/display/Stage.h"

#include <algorithm>

namespace fourd {

namespace {

constexpr int slipLines = 7, digits = 4;
constexpr Money quickStake = 100;  // the stake of the kind "B" if the form asks only for numbers
constexpr double formLeft = 20, formTop = 12, titleHeight = 44, lineHeight = 58, tipSeconds = 2.5;

// The form can be filled in several ways. Way 0 asks for all amounts, way 1 for none, and each further way for one
// more.
int amountsAskedBy(int way) { return way == 0 ? int(stakeKinds.size()) : way - 1; }

}  // namespace

BetPage::BetPage(FourDData& data) : data(data), form(make<Node>()), draws(form.make<DrawChooser>(data)) {
    draws.at(pageSize.width - formLeft - DrawChooser::width, formTop);
    auto& back = form.add(std::make_unique<Node>(), &draws);
    put(back, slipBoard, {8, 2, slipBoard.size.width, slipBoard.size.height});
    double x = formLeft;
    const auto title = [&](std::string_view key, double width) {
        form.make<Cell>(style::title, Area{std::exchange(x, x + width), formTop, width, titleHeight}, translate(key));
    };
    title("numberofbetting", numberWidth);
    title("permute", permuteWidth);
    for (const char* kind : stakeKinds) title(kind, stakeWidth);
    title("total", costWidth);
    const auto top = [](int line) { return formTop + titleHeight + 2 + line * lineHeight; };
    for (int line = 0; line < slipLines; ++line)
        lines_.emplace_back().ticket =
            &put(form, blankTicket, {formLeft, top(line), ticketSize.width, ticketSize.height});
    for (int line = 0; line < slipLines; ++line) putLine(std::size_t(line), top(line));
    putBar();
    Cell::putTextsOnTop(form);

    data.brandsChanged.connect(scope(), [this] { showCosts(); });
    data.datesChanged.connect(scope(), [this] { showCosts(); });
    data.onlyTip.connect(scope(), [this](const std::string& text) { showTip(text); });
    wayChanged();
}

void BetPage::putLine(std::size_t place, double y) {
    constexpr double aside = 5, above = 8;
    double x = formLeft;
    const auto next = [&](double width) {
        return Area{std::exchange(x, x + width) + aside, y + above, width - 2 * aside, ticketSize.height - 2 * above};
    };
    const auto input = [&](const Style& style, double width, const char* allowed, int longest) {
        auto& made = putInput(form, style, next(width));
        made.look().up = {};  // the ticket's picture is the field's background
        made.allowed(allowed);
        made.longest(longest);
        made.typedAnew(true);  // a 5 behind an old 5 would stake 55
        made.changed.connect(scope(), [this] { showCosts(); });
        made.focusChanged.connect(scope(), [this, place](bool on) {
            if (on || typedOn == place) typedOn = on ? std::optional(place) : std::nullopt;
            showTickets();
        });
        return &made;
    };
    TypedLine& line = lines_[place];
    // A digit too many stays, and makes the number invalid. If it were left out, the player who has typed 12334 instead
    // of 1234 would bet on 1233.
    line.number = input(style::numberInput, numberWidth, "0-9", digits + 1);
    line.permute = &putTick(form, {}, "", next(permuteWidth));
    line.permute->changed.connect(scope(), [this](bool) { showCosts(); });
    // A stake keeps all characters but blanks, also those that are in no amount. If the mark before the cents were left
    // out, 1;5 would stake 15.
    for (TextInput*& stake : line.stakes) stake = input(style::valueInput, stakeWidth, "!-\uffff", 7);
    line.cost = &form.make<Cell>(style::box, next(costWidth));

    // Only the return key goes on to the stake and to the next number. If the focus left a number by itself, a digit
    // that is pressed twice would go into the stake: 45 instead of 5.
    const auto toNextLine = [this, place] {
        stage()->focus(place + 1 < lines_.size() ? lines_[place + 1].number : nullptr);
    };
    for (TextInput* stake : line.stakes) stake->entered.connect(scope(), toNextLine);
    line.number->entered.connect(
        scope(), [stake = line.stakes.front(), toNextLine] { stake->enabled() ? stake->focus() : toNextLine(); });
}

void BetPage::putBar() {
    const double top = pageSize.height - btmBar.size.height;
    put(form, btmBar, {0, top, pageSize.width, btmBar.size.height});
    putButton(form, style::subBtn, translate("clear"), {formLeft, top + 20, 160, 52}, [this] { clear(); });
    form.make<Cell>(Style{.size = 24, .side = Side::Right}, Area{250, top + 24, 160, 44}, translate("total"));
    total = &form.make<Cell>(style::total, Area{420, top + 24, 180, 44});
    betBtn = &putButton(*this, style::betBtn, translate("placebet"),
                        {pageSize.width - formLeft - DrawChooser::width, top + 17, DrawChooser::width, 58},
                        [this] { bet(); });
}

void BetPage::wayChanged() {
    if (!form.touchable()) return;  // `showLock` calls this function again once the form is unlocked
    const int asked = amountsAskedBy(data.inputType);
    const bool before = std::exchange(numbersOnly, asked == 0);
    for (const TypedLine& line : lines_)
        for (int kind = 0; TextInput * stake : line.stakes) {
            stake->enabled(kind < asked);
            stake->alpha(kind < asked || (numbersOnly && kind == 0) ? 1 : 0.35);
            if (kind >= asked || before) stake->text(moneyDisplay(numbersOnly && kind == 0 ? quickStake : 0, true));
            ++kind;
        }
    showCosts();
}

// ---- reading the form

BetPage::Reading BetPage::read(const TypedLine& written) const {
    Slip::Line line{written.number->text(), written.permute->selected()};
    for (std::size_t kind = 0; kind < stakeKinds.size(); ++kind) {
        const auto amount = stringToMoney(written.stakes[kind]->text());
        if (!amount) return {.fault = "invalid_amount"};
        line.stakes[kind] = *amount;
    }
    if (line.number.empty() && (numbersOnly || line.cost() == 0)) return {};
    if (line.number.size() != digits) return {.fault = "invalid_number"};
    if (line.cost() == 0) return {.fault = "invalid_amount"};
    return {line};
}

Slip BetPage::slip() const {
    Slip slip{{}, draws.providers(), draws.dates()};
    for (const TypedLine& written : lines_)
        if (const auto line = read(written).line) slip.lines.push_back(*line);
    return slip;
}

void BetPage::showCosts() {
    const Slip whole = slip();
    for (const TypedLine& written : lines_) {
        const auto line = read(written).line;
        written.cost->visible(bool(line));
        written.cost->show(line ? moneyDisplay(whole.costOf(*line)) : "");
    }
    total->show(moneyDisplay(whole.cost()));
    showTickets();
}

// Lights up the ticket on which the player writes. If he writes on none, the first empty ticket is lit.
void BetPage::showTickets() {
    const auto blank = [](const TypedLine& line) { return line.number->text().empty(); };
    const auto current = typedOn ? lines_.begin() + std::ptrdiff_t(*typedOn) : std::ranges::find_if(lines_, blank);
    for (auto line = lines_.begin(); line != lines_.end(); ++line) {
        const bool quiet = line != current && blank(*line);
        line->ticket->texture(texture(line == current ? currentTicket : quiet ? blankTicket : writtenTicket));
        line->permute->alpha(quiet ? 0.4 : 1);
    }
}

void BetPage::clear() {
    for (const TypedLine& line : lines_) {
        line.number->text("");
        line.permute->selected(false);
        for (TextInput* stake : line.stakes)
            if (stake->enabled()) stake->text("");
    }
    showCosts();
}

// ---- betting

std::string BetPage::faultOf(const Slip& slip) const {
    for (int number = 1; const TypedLine& written : lines_) {
        if (const auto fault = read(written).fault; !fault.empty())
            return translate("line") + " " + std::to_string(number) + ": " + translate(fault);
        ++number;
    }
    return slip.lines.empty()       ? translate("invalid_number")
           : slip.providers.empty() ? translate("no_provider")
           : slip.dates.empty()     ? translate("no_date")
                                    : "";
}

void BetPage::bet() {
    if (data.cashier.sendAgain()) return;
    const Slip whole = slip();
    if (const std::string fault = faultOf(whole); !fault.empty()) return data.onlyTip(fault);
    std::string refusals;
    for (const std::string& brand : whole.providers)
        for (const std::string& message : data.isBrandinValidDates(brand, whole.dates, true))
            refusals += (refusals.empty() ? "" : "\n") + message;
    if (!refusals.empty()) {
        draws.updateDates();  // a draw may have closed while the player wrote
        return showMessage(langTranslate("error"), refusals);
    }

    const auto locks = [this] { showLock(); };
    data.placeBet(whole, draws.package(),
                  {.onSent = locks,
                   .onReply = [this](const Json& reply) { return showResult(reply), true; },
                   .onUnsure = locks,
                   .onLost = [this](const Json&) { giveUpBet(); }});
}

void BetPage::showResult(const Json& reply) {
    showLock();
    FourDData::Receipt receipt;
    receipt.read(Fields(reply));
    if (FourDData::placed(reply)) {
        const std::string ticket = translate("ticket") + " " + receipt.ticketid;
        if (!data.isStillPlaced(receipt)) return data.onlyTip(ticket + ": " + translate("cancelled"));
        clear();
        const std::string total = receipt.cost ? "\n" + translate("total") + " " + moneyDisplay(*receipt.cost) : "";
        return showNewMessage(translate("placed"), ticket + total);
    }
    if (succeeded(reply)) showMessage(langTranslate("error"), translate(receipt.validate));
}

// The bet may have been placed, so the form is cleared: otherwise the player might place it again.
void BetPage::giveUpBet() {
    showLock();
    clear();
    showBets();
}

// Shows the player's bets. Other messages must be closed first: they ask the player to try again, but this bet may have
// been placed.
void BetPage::showBets() {
    if (stage() && !PopUps::of(*stage()).empty()) return void(scope().clock().after(0.1, [this] { showBets(); }));
    if (stage()) BetHistoryWindow::show(*this, data);
    showMessage(langTranslate("error"), translate("nottold"));
}

void BetPage::showLock() {
    const bool waits = data.cashier.waits(), open = !waits && !data.cashier.unsure();
    allow(*betBtn, !waits);
    waits ? createLoadingMc(*this, Spot{pageSize.width / 2, pageSize.height / 2}) : removeLoadingMC(*this);
    if (open == form.touchable()) return;
    form.touchable(open);
    form.alpha(open ? 1 : 0.6);
    wayChanged();
}

void BetPage::showTip(const std::string& text) {
    if (tip) tip->dispose();
    tip = &make<Cell>(Style{.up = packageBg, .size = 28, .colour = style::ink}, Area{130, 210, 700, 84}, text);
    tip->scope().clock().after(tipSeconds, [this] { std::exchange(tip, nullptr)->dispose(); });
}

}  // namespace fourd
