/*
 * Opens the settings in the form that the brand has, and builds the classic pop-up from its skin
 * record. Optional parts of the record decide which controls appear, and the account controls are
 * added for a lobby alone. The volume controls share one node, so that the rename pane can hide
 * them together. Changes of volume go straight to the sound manager, so there's nothing to confirm
 * on closing.
 */
#include "client/widget/gameSetting.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/widget/account/gameSettingNew.h"
#include "client/widget/account/SettingsPage.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "client/widget/PwdResetWindow.h"
#include "client/widget/RenamePane.h"
#include "client/widget/VolumeKnob.h"
#include "engine/storage/Store.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/Slider.h"
#include "records/skins/BrandSkins.h"

// The skin is kept by reference, so the record must outlive the pop-up.
gameSetting::gameSetting(const SettingsSkin& skin, bool fromLobby) : skin(skin), fromLobby(fromLobby) {}

void gameSetting::open(Node& opener, const SettingsSkin* skin, bool fromLobby) {
    const BrandSkins& brand = *Enviroment::brand().skins;
    // A brand with one of the two newer pages ignores the `skin` argument. Without them, a null
    // `skin` requires that the brand has `settings`.
    if (brand.settingsPage) return DroppingPopUp::open<SettingsPage>(opener, *brand.settingsPage, fromLobby);
    if (brand.profileSettings) return DroppingPopUp::open<gameSettingNew>(opener, *brand.profileSettings, fromLobby);
    const SettingsSkin& shown = skin ? *skin : *brand.settings;
    PopUps::of(*opener.stage()).show(std::make_unique<gameSetting>(shown, fromLobby), opener.scope());
}

void gameSetting::logOut() {
    assets.soundManager.stopAllBgMusic();
    Store::named("localData").erase("index");
    backToLogin();
}

void gameSetting::build() {
    const Extent& size = fromLobby ? skin.sizeInLobby : skin.sizeInGame;
    put(*this, popUpFrame(), {0, 0, size.width, size.height}).touchable(true);
    for (const Placed& ornament : skin.ornaments) put(*this, ornament);
    shrinkToBox(put(*this, skin.title));
    if (skin.name.at.width > 0) shrinkToBox(put(*this, skin.name, global.username));

    // This node is made even if the skin has no bar, because `putAccount` needs it.
    Node& volumes = make<Node>();
    if (skin.bar) {
        putVolume(volumes, skin.music, SoundKind::bg);
        putVolume(volumes, skin.effects, SoundKind::sfx);
    }

    putButton(*this, skin.close, [this] { dispose(); });
    if (fromLobby) putAccount(volumes);
}

void gameSetting::putAccount(Node& volumes) {
    if (skin.rename) make<RenamePane>(*skin.rename).setHidesInEditing(volumes);
    if (skin.changePassword)
        putButton(*this, skin.changePassword, [this] {
            PopUps::of(*stage())
                .show(std::make_unique<PwdResetWindow>(skin.comparesPasswords), scope())
                .hideOpener(*this);
        });
    putButton(*this, skin.logOut, logOut, Click::silent);
}

void gameSetting::putVolume(Node& into, const VolumeRow& row, SoundKind kind) {
    put(into, row.caption);
    if (!skin.slider) {
        constexpr double rim = 3;
        const auto [x, y, width, height] = row.bar;
        put(into, skin.bar, row.bar);
        // The filling lies 3 inside the bar's edge: for a bar at x = 100 with a height of 20, it
        // starts at 103 and is 14 high. The knob gets hold of it through `setFilledBar`.
        Node& filled = put(into, Enviroment::brand().skins->wait->fill, {x + rim, y + rim, width, height - 2 * rim});
        auto& knob = into.make<VolumeKnob>(texture(skin.knob), kind, skin.silentX, skin.travel);
        knob.y(y + height / 2);
        knob.setFilledBar(filled);
        return;
    }
    auto& slider = into.make<Slider>(0, 1, skin.slider->step);
    slider.themed(false);
    slider.look() = {.before = skinOf(skin.slider->filled),
                     .after = skinOf(skin.bar),
                     .thumb = skinOf(skin.knob),
                     .thumbDown = {},
                     .pressedScale = 1.1,
                     .overhang = 3,
                     .leastTouch = {70, 70}};
    slider.size(row.bar.width, row.bar.height);
    slider.at(row.bar.x, row.bar.y);
    // The current volume is set before `changed` is connected, so that opening the pop-up can't
    // write a volume back.
    slider.value(assets.soundManager.volume(kind));
    slider.changed.connect(scope(), [&slider, kind] { assets.soundManager.setSoundVolume(kind, slider.value()); });
}
