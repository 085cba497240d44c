// A pack that holds a white picture or a silent sound for every name in a list. A request for any other name is logged.
#pragma once

#include "engine/assets/AssetManager.h"
#include "records/Assets.h"
#include "records/skins/pictures.h"

class Stage;

class BlankPackForTest {
public:
    BlankPackForTest();
    ~BlankPackForTest();

    void add(const std::vector<Asset>&);
    void add(const BrandPictures&);
    void load(AssetManager& into, Stage&) const;

private:
    void write(const std::string& name, const std::string& content) const;

    const std::filesystem::path folder;
    std::vector<std::string> pictures;
};
