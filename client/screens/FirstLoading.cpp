#include "client/screens/FirstLoading.h"

#include "engine/assets/decode.h"
#include "engine/display/Stage.h"
#include "engine/storage/Store.h"

#include <fstream>
#include <sstream>

namespace {

constexpr double logoHeight = 200, belowLogo = 18, gap = 2;
constexpr Colour track = 0xffffff, fill = 0x6e6e6e;

}  // namespace

FirstLoading::FirstLoading(std::string logoFile, bool showsAnything)
    : Group(Column{.gap = gap, .across = Align::centre}), logoFile(std::move(logoFile)), showsAnything(showsAnything) {}

void FirstLoading::build() {
    if (!showsAnything) return;
    auto file = folders::find(logoFile + ".png");
    if (!file) file = folders::find(logoFile + ".webp");
    if (file) {
        std::ostringstream bytes;
        bytes << std::ifstream(*file, std::ios::binary).rdbuf();
        auto& logo = make<Image>(onOwnPage(decodePicture(bytes.str(), file->string())));
        if (logo.height() > 0) logo.scale(logoHeight / logo.height());
        make<Node>().height(belowLogo);
    }
    bar = &make<ProgressBar>();
    bar->themed(false);
    bar->look() = {.track = plainSkin(track), .fill = plainSkin(fill), .padding = Padding::all(1)};
    bar->size(460, 6);
    at((Stage::size.width - width()) / 2, (Stage::size.height - height()) / 2);
}

void FirstLoading::value(double part) {
    if (bar) bar->value(part);
}
