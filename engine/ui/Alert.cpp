/*
 * Shows a title, a message that can scroll and a row of buttons, and closes when a button is
 * tapped. plan() works out the sizes for both measure() and layOut(), so that the box asked for
 * suits the parts placed in it. The buttons are made in compose(), after the first styling,
 * because their style name comes from the look.
 */
#include "engine/ui/Alert.h"

#include "engine/display/Stage.h"
#include "engine/ui/Theme.h"

Alert::Alert(Words words, std::vector<Choice> choices)
    : words_(std::move(words)),
      choices(std::move(choices)),
      background(make<Image>()),
      title(make<Text>()),
      page(make<Scroller>()),
      message(page.content().make<Text>()),
      row(make<Group>(Row{})) {
    // The parameter of the same name has already been moved from, so the member is asked.
    harmless(this->choices.size() == 1);  // a message that taps can only close
    page.elastic(false);
}

Alert& Alert::show(Stage& stage, Words words, std::vector<Choice> choices, Scope* owner) {
    return PopUps::of(stage).show(std::make_unique<Alert>(std::move(words), std::move(choices)),
                                  owner ? *owner : stage.scope());
}

// The caller may change text styles through the reference, so sizes measured with the old ones are
// dropped.
Alert::Look& Alert::look() {
    titleSize.forget();
    messageSize.forget();
    askLayOut();
    return look_;
}

void Alert::compose() {
    for (std::size_t i = 0; i < choices.size(); ++i) {
        buttons.push_back(&row.make<Button>(choices[i].label));
        // The name is added before validate(); afterwards it would style the button a second time.
        if (!look_.button.empty()) buttons.back()->addStyleName(look_.button);
        buttons.back()->validate();
        buttons.back()->tapped.connect(scope(), [this, i] { choose(i); });
    }
}

void Alert::choose(std::size_t index) {
    // The action is copied first, because `choices` belongs to the alert that dispose() ends.
    // Nothing of the alert is used after that.
    const auto then = choices[index].then;
    dispose();
    if (then) then();
}

// A message without `wrap` stays on one line if it fits into the largest alert, even if it then covers the padding.
Alert::Plan Alert::plan() const {
    const double widest = look_.largest.width - look_.padding.across();
    const double line = look_.message.wrap ? widest : look_.largest.width - 2 * metrics::gutter;
    Plan plan{titleSize.within(widest, words_.title, look_.title),
              messageSize.within(line, words_.message, look_.message),
              {}};
    plan.all.width = std::min(widest, std::max({plan.title.width, plan.message.width, row.width()}));
    // Parts without height are skipped, and a gap comes only before a part that follows another.
    // With a gap of 20, a title of 30 and a message of 40 make 90.
    for (const double part : {plan.title.height, plan.message.height, buttons.empty() ? 0 : row.height()})
        if (part > 0) plan.all.height += part + (plan.all.height > 0 ? look_.gap : 0);
    const double tooHigh = plan.all.height + look_.padding.down() - look_.largest.height;
    // Only the message gives way. If the parts need 540, the padding 60 and the largest height is
    // 500, the message loses 100.
    if (tooHigh > 0) plan.message.height -= tooHigh, plan.all.height -= tooHigh;
    return plan;
}

Size Alert::measure(Size) const {
    const Size needs = plan().all, natural = look_.background.natural();
    return {std::max(natural.width, needs.width + look_.padding.across()),
            std::max(natural.height, needs.height + look_.padding.down())};
}

void Alert::layOut() {
    const Size size = box();
    const Plan plan = this->plan();
    const double width = size.width - look_.padding.across();
    applySkin(background, look_.background, {0, 0, size.width, size.height});

    // Both texts wrap here whatever their style says, since plan() has settled their widths.
    const auto wrapped = [](TextStyle style) { return style.wrap = true, style; };
    message.text(words_.message);
    message.style(wrapped(look_.message));
    title.text(words_.title);
    title.style(wrapped(look_.title));
    row.layout(Row{.gap = look_.buttonGap});

    // The message stands in the middle, and the buttons at the lower edge.
    double y = look_.padding.top;
    title.box(Text::Box::fixed, {width, plan.title.height});
    title.at(look_.padding.left, y);
    if (plan.title.height > 0) y += plan.title.height + look_.gap;
    const double bottom = size.height - look_.padding.bottom - row.height();
    const double room = bottom - (buttons.empty() ? 0 : look_.gap) - y;
    // The message is centred in the whole width, not within the padding, because an unwrapped one
    // may reach into it.
    page.at(aligned(Align::centre, size.width, plan.message.width),
            y + aligned(Align::centre, room, plan.message.height));
    // If plan() has cut the height, the page is lower than its text, which then scrolls.
    page.size(plan.message.width, plan.message.height);
    row.at(aligned(Align::centre, size.width, row.width()), bottom);
}

void Alert::usePlainLook() {
    // A background that is already set marks the look as complete.
    if (look_.background) return;
    look_.background = plainSkin(0x1b222b, 14);
    look_.background.size = {360, 200};
    look_.title = {.size = 30, .across = Align::centre};
    look_.message = {.across = Align::centre, .wrap = true};
    look_.padding = Padding::all(30);
    look_.gap = look_.buttonGap = metrics::gutter;
}
