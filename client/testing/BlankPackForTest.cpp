/*
 * Builds a pack in a folder of its own, so that screens can be tested without real media. Sounds
 * are written as soon as they are added, while pictures are only collected by name; load then
 * writes one atlas in which each name points at the same pixel, and waits until the manager has
 * read it. So every add has to come before load.
 */
#include "client/testing/BlankPackForTest.h"

#include "engine/display/Stage.h"

#include <unistd.h>
#include <fstream>

namespace {

// The literals contain zero bytes, at which a string made from a plain pointer would end. The
// length comes from the array instead, less the closing zero.
template <std::size_t N>
std::string bytes(const char (&literal)[N]) {
    return {literal, N - 1};
}

// A picture of one white pixel, and a sound of one silent sample.
const std::string png = bytes(
    "\211PNG\r\n\32\n\0\0\0\rIHDR\0\0\0\1\0\0\0\1\10\6\0\0\0\37\25\304\211"
    "\0\0\0\13IDATx\332c\370\17\4\0\11\373\3\375h\372\34\314\0\0\0\0IEND\256B`\202");
const std::string wav =
    bytes("RIFF\x26\0\0\0WAVEfmt \x10\0\0\0\1\0\1\0\x44\xac\0\0\x88\x58\1\0\2\0\x10\0data\2\0\0\0\0\0");

std::filesystem::path newFolder() {
    static int count = 0;
    // The process id keeps test programs that run side by side apart, and the counter the packs
    // within one.
    return std::filesystem::temp_directory_path() /
           ("blank" + std::to_string(getpid()) + "_" + std::to_string(++count));
}

}  // namespace

BlankPackForTest::BlankPackForTest() : folder(newFolder()) { std::filesystem::create_directories(folder); }
BlankPackForTest::~BlankPackForTest() { std::filesystem::remove_all(folder); }

void BlankPackForTest::write(const std::string& name, const std::string& content) const {
    std::ofstream(folder / name, std::ios::binary) << content;
}

void BlankPackForTest::add(const std::vector<Asset>& list) {
    for (const Asset& asset : list) {
        if (asset.kind == Asset::picture) pictures.push_back(asset.key);
        // A clip's frames are named by prefix and number, and two are enough to make it run.
        if (asset.kind == Asset::clip) pictures.push_back(asset.key + "0001"), pictures.push_back(asset.key + "0002");
        if (asset.kind == Asset::sound) write(asset.key + ".wav", wav);
    }
}

void BlankPackForTest::add(const BrandPictures& brand) {
    AssetList assets;
    for (const Picture& picture : brand.pictures) assets.add(Asset::picture, picture.key);
    for (const DigitArt& digits : brand.digits) addDigits(assets, digits);
    for (const ClipArt& clip : brand.clips) assets.add(Asset::clip, clip.prefix);
    add(assets.list);
}

// All names stand for the same white pixel.
void BlankPackForTest::load(AssetManager& into, Stage& stage) const {
    std::string atlas = "<TextureAtlas imagePath=\"blank.png\">";
    for (const std::string& name : pictures)
        atlas += "<SubTexture name=\"" + name + "\" x=\"0\" y=\"0\" width=\"1\" height=\"1\"/>";
    write("atlas.xml", atlas + "</TextureAtlas>");
    write("blank.png", png);

    // The files must be complete before the folder is enqueued. Loading advances with the stage's
    // ticks, so the loop turns them until it is done; the folder may then vanish with the pack.
    into.purge();
    into.enqueue(folder);
    into.load(stage.scope(), [](double) {});
    while (into.isLoading()) stage.tick();
}
