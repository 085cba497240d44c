// Feeds damaged files to all code that reads files from the network.
//
//     fuzz SECONDS FILE_OR_FOLDER...
//
// Each file is fed as it is at first; then damaged copies follow until the time is over. After a crash, the file that
// caused it lies in the working folder as fuzz.bin or fuzz.zip, and `fuzz 0 fuzz.bin` repeats the crash.
#include "engine/assets/AssetManager.h"
#include "engine/assets/decode.h"
#include "engine/assets/Description.h"
#include "engine/assets/Pack.h"
#include "engine/display/Stage.h"
#include "engine/log.h"
#include "engine/sound/Mixer.h"
#include "engine/testing/fuzz.h"
#include "engine/text/Face.h"
#include "engine/text/Text.h"

#include <fstream>
#include <iostream>
#include <span>
#include <utility>

// Replaces the engine's log, which would get a line for each of a million damaged files.
void logLine(std::string_view) {}

extern "C" const char* __asan_default_options() { return "max_allocation_size_mb=1100:hard_rss_limit_mb=2500"; }

namespace {

namespace fs = std::filesystem;

constexpr std::size_t longestText = 100'000;  // no screen shows longer texts
fs::path good, lastFed;

void showText(const std::string& text, const std::string& font) {
    Text shown(text, {.font = font, .wrap = true, .markup = true});
    shown.width(200);
    shown.textBounds();
}

void drawLetters(const FontFile& file) {
    const std::string text = "AV fi é ệ ที่นี่ ปั้น 中 مرحبا 88";
    if (!fonts::addBytes("damaged", file.bytes, &file)) return;
    showText(text, "damaged");
    for (std::uint32_t glyph = 0; glyph < 60; ++glyph)
        for (const double edge : {0, 2})
            fonts::find("damaged")->paint(glyph, {.pixels = 40, .bold = edge > 0, .edge = edge});
    fonts::remove(&file);
}

// Plays half a second of the sound, since long music is decoded only while it plays.
void playSound(const Sound& sound) {
    if (!sound) return;
    Mixer mixer;
    mixer.add(std::make_shared<Channel>(Channel{.pcm = sound.samples()}));
    std::vector<float> halfASecond(Mixer::rate);
    mixer.mix(halfASecond);
}

void use(const Content& asset) {
    static const Texture picture = Album().add(Pixels(64, 64));
    if (const auto* font = std::get_if<FontFile>(&asset)) drawLetters(*font);
    if (const auto* sound = std::get_if<Sound>(&asset)) playSound(*sound);
    if (const auto* text = std::get_if<std::string>(&asset)) showText(text->substr(0, longestText), "none");
    if (const auto* json = std::get_if<nlohmann::json>(&asset))
        nlohmann::json(*json).dump(-1, ' ', false, nlohmann::json::error_handler_t::replace);
    if (const auto* xml = std::get_if<XmlFile>(&asset)) {
        readAtlas((*xml)->document_element(), picture);
        readFont((*xml)->document_element(), picture);
    }
}

// Loads packs as the client does.
void load(std::initializer_list<fs::path> places) {
    Stage stage;
    AssetManager pack;
    for (const fs::path& place : places) pack.enqueue(place);
    pack.load(stage.scope(), [](double) {});
    while (pack.isLoading()) stage.tick();
}

void feed(const std::string& bytes) {
    fs::remove(lastFed);  // overwriting the old file would wait for the disk
    lastFed = bytes.starts_with("PK") ? "fuzz.zip" : "fuzz.bin";
    std::ofstream(lastFed, std::ios::binary) << bytes;
    // An atlas or font description needs the picture that it names.
    isData(bytes) ? load({good, lastFed}) : load({lastFed});
    if (lastFed == "fuzz.bin") return use(decode(bytes, "damaged"));
    const auto pack = OpenPack::open(lastFed);
    PackReader reader;
    for (const OpenPack::File& file : pack ? pack->files : std::vector<OpenPack::File>())
        if (auto read = reader.read(*pack, file)) use(decode(std::move(*read), file.path));
}

std::vector<std::string> readAll(std::span<char*> places) {
    std::vector<std::string> all;
    for (const char* place : places)
        if (const auto pack = OpenPack::open(place))
            for (const OpenPack::File& file : pack->files)
                if (auto bytes = PackReader().read(*pack, file)) all.push_back(std::move(*bytes));
    return all;
}

}  // namespace

int main(int count, char** arguments) {
    const auto seeds = count > 2 ? readAll({arguments + 2, arguments + count}) : std::vector<std::string>();
    if (seeds.empty()) {
        std::cerr << "fuzz SECONDS FILE_OR_FOLDER...\n";
        return 2;
    }
    good = arguments[2];
    for (const std::string& seed : seeds) feed(seed);

    const auto feedDamaged = [&](RandomDamage& damage) { feed(damage.of(damage.oneOf(seeds), damage.oneOf(seeds))); };
    if (!fuzzFor(std::atof(arguments[1]), feedDamaged)) return 1;
    fs::remove(lastFed);
}
