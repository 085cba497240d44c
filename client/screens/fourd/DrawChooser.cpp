/*
 * Builds the provider boxes, the date buttons and the package picker with its pay table, and keeps
 * the dates in step with the chosen providers. The chosen providers and the "next draw" flag live
 * in the shared data, but the marked dates are held by the buttons alone. A tap on an open
 * provider goes to `selectBrand`, whose signal comes back to `providersChanged`, which renews the
 * dates. Code that changes the marks must see to it that `datesChanged` fires afterwards.
 */
#include "client/screens/fourd/DrawChooser.h"

#include "client/screens/fourd/Slip.h"

#include <algorithm>

namespace fourd {

namespace {

constexpr std::size_t shownDates = 6;
// Two columns and six dates make three rows, which start at y = 177, 215 and 253. The last row
// must end above the package picker at 292.
constexpr double providersHeight = 138, datesTop = 139, datesPitch = 38, packagesTop = 292;

}  // namespace

DrawChooser::DrawChooser(FourDData& data) : data(data) {
    putProviders();
    putDates();
    putPackages();
    data.brandsChanged.connect(scope(), [this] { providersChanged(); });
    updateDates();
}

void DrawChooser::putProviders() {
    // One or two boxes don't stretch over the whole height: each is 138 / 3 = 46 high. Six share
    // it, with 23 each.
    const double height = providersHeight / std::max<double>(3, double(data.providers().size()));
    for (double y = 0; const Provider& provider : data.providers()) {
        auto& box =
            putToggle(*this, style::brandCheck, provider.name, {0, std::exchange(y, y + height), width, height});
        putEmblem(box, provider.brand, {14, 3, height - 10, height - 10});
        box.selected(data.chosen(provider.brand));
        box.alpha(provider.placebet ? 1 : 0.5);
        box.tapped.connect(scope(), [this, &box, &provider] {
            if (provider.placebet) return data.selectBrand(provider.brand, box.selected());
            // The tap has already marked the box. Without this line it would show a choice that
            // the data doesn't hold.
            box.selected(false);
            data.onlyTip(provider.name + ": " + translate("closed"));
        });
    }
}

void DrawChooser::putDates() {
    nextDraw = &putTick(*this, style::title, translate("nextdraw"), {0, datesTop, width, 36});
    nextDraw->selected(data.isCurrentDate());
    nextDraw->tapped.connect(scope(), [this] {
        if (!nextDraw->selected()) keepOnly(nullptr);
        // Must come before `updateDates`, which reads this flag to decide between marking the next
        // draw and keeping the player's own dates.
        data.isCurrentDate(nextDraw->selected());
        updateDates();
    });

    std::set<std::string, Earlier> all;
    for (const Provider& provider : data.providers())
        if (provider.placebet) all.insert(provider.dates.begin(), provider.dates.end());
    const auto [buttonWidth, buttonHeight] = style::match.up.size;
    for (const std::string& date : all) {
        const std::size_t place = dateButtons.size();
        if (place == shownDates) break;
        const Area at{double(place % 2) * (width - buttonWidth), datesTop + 38 + double(place / 2) * datesPitch,
                      buttonWidth, buttonHeight};
        auto& button = putToggle(*this, style::match, date, at);
        // `date` is captured as a copy, because the set it comes from ends with this function.
        button.tapped.connect(scope(), [this, date, &button] {
            if (const std::string reason = reasonAgainst(date); !reason.empty()) {
                updateDates();  // the draw may have closed since it was offered
                return data.onlyTip(reason);
            }
            if (nextDraw->selected()) keepOnly(&button);
            nextDraw->selected(false);
            // Needed even if the flag is false already: the call fires `datesChanged`, which
            // reports the newly tapped date.
            data.isCurrentDate(false);
        });
        dateButtons[date] = &button;
    }
}

// The date that "next draw" has marked goes with its tick. Otherwise the player would also pay for that draw when he
// chooses another instead.
void DrawChooser::keepOnly(const ToggleButton* chosen) {
    // Fires no signal. Both callers set `isCurrentDate` afterwards, and that does.
    for (const auto& [date, button] : dateButtons)
        if (button != chosen) button->selected(false);
}

// Why a chosen provider takes no bets on this date; empty if all do.
std::string DrawChooser::reasonAgainst(const std::string& date) const {
    // If no provider is chosen, nothing speaks against a date, so all dates are offered.
    for (const std::string& brand : providers())
        if (const auto reasons = data.isBrandinValidDates(brand, {&date, 1}); !reasons.empty()) return reasons.front();
    return {};
}

void DrawChooser::providersChanged() {
    // The marks must be read first, since `updateDates` removes those that the new choice of
    // providers rules out.
    const auto before = dates();
    updateDates();
    if (data.isCurrentDate()) return;
    for (const std::string& date : before)  // the player must notice that he no longer bets on this date
        if (const std::string reason = reasonAgainst(date); !reason.empty()) return data.onlyTip(reason);
}

void DrawChooser::updateDates() {
    bool marksNext = data.isCurrentDate();
    for (const auto& [date, button] : dateButtons) {
        const bool offered = reasonAgainst(date).empty();
        button->alpha(offered ? 1 : 0.5);
        // With "next draw" on, the mark goes to the earliest offered date: if the first of three
        // is closed, `marksNext` stays true, the second gets the mark, and the third gets none.
        // Otherwise the player's marks stay where the date is still offered. A mark lost here
        // doesn't return when the provider is dropped again.
        button->selected(offered && (data.isCurrentDate() ? marksNext : button->selected()));
        marksNext = marksNext && !offered;
    }
    data.datesChanged();
}

void DrawChooser::putPackages() {
    packagePicker = &make<Picker>();
    stylePicker(*packagePicker, {0, packagesTop, width, 34});
    payTable = &make<Node>();
    payTable->y(paysTop);
    std::vector<Picker::Item> items;
    int remembered = 0;
    for (const Package& one : data.packages()) {
        // If the remembered package is no longer in the list, the index stays 0 and nothing is
        // selected explicitly.
        if (one.id == data.dfpackage()) remembered = int(items.size());
        items.push_back({translate("package") + " " + textOf(one.id)});
    }
    packagePicker->changed.connect(scope(), [this] { showPays(); });
    packagePicker->items(std::move(items));
    if (remembered > 0) packagePicker->select(remembered);
}

// Shows what a stake of 1 wins.
void DrawChooser::showPays() {
    constexpr const char* prizes[] = {"first", "second", "third", "special", "consolation"};
    constexpr double first = 56, cell = (width - first) / std::size(prizes), height = payHeight;
    payTable->clear();
    if (packagePicker->selected() < 0) return;
    const Package& package = data.packages()[std::size_t(packagePicker->selected())];
    for (std::size_t prize = 0; prize < std::size(prizes); ++prize)
        payTable->make<Cell>(style::blackTitle, Area{first + cell * double(prize), 0, cell, height},
                             translate(prizes[prize] + std::string("_short")));
    for (double y = height; const char* kind : stakeKinds) {
        // `at` finds each kind, because `Package::read` makes an entry for it even if the reply
        // has none. Prizes without an amount get a dash.
        const std::vector<std::string>& amounts = package.pays.at(kind);
        payTable->make<Cell>(style::blackTitle, Area{0, y, first, height}, translate(kind));
        for (std::size_t prize = 0; prize < std::size(prizes); ++prize)
            payTable->make<Cell>(style::blackValue, Area{first + cell * double(prize), y, cell, height},
                                 prize < amounts.size() ? amounts[prize] : "–");
        y += height;
    }
    Cell::putTextsOnTop(*payTable);
}

std::vector<std::string> DrawChooser::providers() const {
    std::vector<std::string> chosen;
    for (const Provider& provider : data.providers())
        if (data.chosen(provider.brand)) chosen.push_back(provider.brand);
    return chosen;
}

std::vector<std::string> DrawChooser::dates() const {
    std::vector<std::string> chosen;
    for (const auto& [date, button] : dateButtons)
        if (button->selected()) chosen.push_back(date);
    return chosen;
}

// Without a selected package, the id remembered by the server is used, so a bet still names one.
Json DrawChooser::package() const {
    return packagePicker->selected() < 0 ? data.dfpackage()
                                         : data.packages()[std::size_t(packagePicker->selected())].id;
}

}  // namespace fourd
