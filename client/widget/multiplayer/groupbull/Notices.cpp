/*
 * Shows three kinds of notices, each in its own layer, so that clearing one leaves the others
 * alone. Banners enter from the left and leave to the right, while toasts and words stay in place
 * and remove themselves after a time.
 */
#include "client/widget/multiplayer/groupbull/Notices.h"

namespace multiplayer::groupbull {

namespace {

constexpr Extent bannerSize{620, 96};

// The way out is 1100 long, from 480 to 1580, just like the way in, so a banner keeps its speed.
void slide(Node& banner, double delay) {
    banner.scope().clock().tween(banner, 0.6, {{Property::x, 960 + bannerSize.width}},
                                 {.delay = delay, .ease = linear, .done = [&banner] { banner.dispose(); }});
}

}  // namespace

Notices::Notices() : banners(make<Node>()), toast(make<Node>()), words(make<Node>()) { touchable(false); }

void Notices::flyNotice(const std::string& type, bool stays) {
    if (type == "wait_player_apply_notice") playSound("groupbull_wait_player_apply");
    // A banner that already rests on the table isn't flown in again, though its sound has been
    // played.
    if (type == resting) return;
    // The old banners must be sent off before the new one is added, or it would leave with them.
    slideOut();
    Node& banner = putCentred(banners, "main/" + type, bannerSize, {-bannerSize.width, 300});
    banner.scope().clock().tween(banner, 0.6, {{Property::x, 480}}, {.ease = linear});
    if (stays)
        resting = type;
    else
        slide(banner, 1.6);
}

void Notices::slideOut() {
    // Once forgotten, the same notice can fly in again.
    resting.clear();
    for (const auto& banner : banners.children()) slide(*banner, 0);
}

void Notices::toastNotice(const std::string& type, double stayTime, std::int64_t number) {
    toast.clear();
    auto& one = toast.make<Node>();
    putCentred(one, "main/notice/" + type, {480, 52}, {});
    if (number > 0) putWords(one, std::to_string(number), {200, 0}, 60, 32, 0xffe45c);
    one.at(480, 456 + 12);
    one.alpha(0);
    one.scope().clock().tween(one, 0.2, {{Property::y, 456}, {Property::alpha, 1}});
    one.scope().clock().after(stayTime, [&one] { one.dispose(); });
}

void Notices::show(std::string_view key) {
    words.clear();
    Node& tag = putTag(words, translate(key), {480, 410});
    tag.scope().clock().after(2, [&tag] { tag.dispose(); });
}

}  // namespace multiplayer::groupbull
