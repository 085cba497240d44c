#include "media/checkout.h"
#include "media/packs/PackStore.h"
#include "media/packs/preview.h"

#include <iostream>
#include <stdexcept>

namespace {

constexpr const char* usage = R"(packs shipped BRAND
    makes what is shipped with the brand's client, and says where it lies
packs draw GAME|BRAND FOLDER [--language CODE] [WORD...]
    draws the pictures that have one of the words in their names, or all
)";

void ship(const std::string& id) {
    const Brand& brand = brandOf(id);
    if (brand.id != id) {
        std::string complaint = id + " is no brand. These are:";
        for (const Brand& other : brands()) complaint.append(" ").append(other.id);
        throw std::runtime_error(complaint);
    }
    std::cout << PackStore(checkout::packs()).shipped(brand).string() << "\n";
}

void draw(const std::vector<std::string>& words) {
    Preview preview{words[1]};
    for (std::size_t i = 3; i < words.size(); ++i) {
        if (words[i] == "--language" && i + 1 < words.size())
            preview.language = words[++i];
        else
            preview.words.push_back(words[i]);
    }
    preview.drawInto(words[2]);
    std::cout << words[2] << "/sheet.png\n";
}

}  // namespace

int main(int count, char** arguments) {
    const std::vector<std::string> words(arguments + 1, arguments + count);
    try {
        if (words.size() == 2 && words[0] == "shipped") return ship(words[1]), 0;
        if (words.size() >= 3 && words[0] == "draw") return draw(words), 0;
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
    std::cerr << usage;
    return 2;
}
